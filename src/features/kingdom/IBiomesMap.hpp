#pragma once

#include "balance/QueueKingdomsContainer.hpp"
#include "engine/tasks/Cancellation.hpp"
#include "engine/tasks/Task.hpp"
#include "engine/templates/Templates.hpp"

#include <memory>
#include <optional>
#include <vector>

namespace Features::Kingdom {

struct BiomeConfig;

// The queue of kingdoms.
class IBiomesMap {
public:
    virtual ~IBiomesMap() = default;
    virtual void Initialize() = 0;
    virtual const std::vector<Balance::QueueKingdomsData>& GetMaps() const = 0;
    virtual bool BiomeContainerExist(int number) const = 0;
    virtual bool IsLastBiome(int number) const = 0;
    // None for a number without a kingdom.
    virtual engine::Task<std::shared_ptr<const BiomeConfig>> LoadConfig(int number,
                                                                        engine::CancellationToken token) = 0;
    virtual void UnloadConfig(int number) = 0;
    virtual engine::Task<std::optional<engine::TemplateHandle>>
    LoadMapActor(int number, engine::CancellationToken token) = 0;
};

}
