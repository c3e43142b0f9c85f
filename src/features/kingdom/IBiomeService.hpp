#pragma once

#include "engine/tasks/Cancellation.hpp"
#include "engine/tasks/Task.hpp"
#include "foundation/values/NotifiedProperty.hpp"

#include <memory>

namespace Features::Kingdom {

struct BiomeConfig;
class IBiomesMap;

// The player's place in the queue of kingdoms.
class IBiomeService {
public:
    virtual ~IBiomeService() = default;
    virtual engine::Task<> Initialize() = 0;
    virtual engine::Task<> LoadCurrentBiomesGroup(engine::CancellationToken token) = 0;
    virtual void InitializeBiomesMap() = 0;
    virtual bool OnLastBiome() const = 0;
    // Counted from 1.
    virtual int GetCurrentKingdomLevel() = 0;
    // Moves on to the next kingdom.
    virtual engine::Task<bool> SetupNewBiome() = 0;
    virtual engine::Task<bool> SetupNewBiome(int number, engine::CancellationToken token) = 0;
    virtual engine::Task<> InitializeMetaSave() = 0;
    // None until the first kingdom is loaded.
    virtual Foundation::IReadonlyProperty<std::shared_ptr<const BiomeConfig>>& CurrentBiomeConfig() = 0;
    // None behind the last kingdom.
    virtual std::shared_ptr<const BiomeConfig> NextBiomeConfig() const = 0;
    virtual IBiomesMap& BiomesMap() = 0;
    virtual engine::Task<> CreateNewSaveForMeta() = 0;
};

}
