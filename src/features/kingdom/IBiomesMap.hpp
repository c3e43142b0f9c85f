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
    // The kingdom to which a finished one leads; none behind the last.
    virtual std::optional<int> NextAfter(int number) const = 0;
    bool IsLastBiome(int number) const { return !NextAfter(number); }
    // Also of a kingdom that is missing in the queue: its row may come back, and who is there builds on.
    virtual engine::Task<std::shared_ptr<const BiomeConfig>> LoadConfig(int number,
                                                                        engine::CancellationToken token) = 0;
    virtual void UnloadConfig(int number) = 0;
    virtual engine::Task<std::optional<engine::TemplateHandle>>
    LoadMapActor(int number, engine::CancellationToken token) = 0;
};

}
