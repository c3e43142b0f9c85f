/*
 * Tells the rules which kingdom the player is in and leaves out the scenery. Loading and setting
 * up biomes finish at once without an effect.
 */
#pragma once

#include "features/kingdom/IBiomeService.hpp"
#include "tools/odds/SimulatedService.hpp"

namespace Tools {

class SimulatedKingdom final : public SimulatedService, public Features::Kingdom::IBiomeService {
public:
    using SimulatedService::SimulatedService;
    engine::Task<> Initialize() override { co_return; }
    engine::Task<> LoadCurrentBiomesGroup(engine::CancellationToken) override { co_return; }
    void InitializeBiomesMap() override {}
    // False for whatever number the kingdom has, so a simulation is not held at a last one.
    bool OnLastBiome() const override { return false; }
    // Read from the record at each call, so FirstWeek moves the player on just by raising Kingdom.
    int GetCurrentKingdomLevel() override { return _player.Kingdom; }
    engine::Task<bool> SetupNewBiome() override { co_return false; }
    engine::Task<bool> SetupNewBiome(int, engine::CancellationToken) override { co_return false; }
    engine::Task<> InitializeMetaSave() override { co_return; }
    Foundation::IReadonlyProperty<std::shared_ptr<const Features::Kingdom::BiomeConfig>>&
    CurrentBiomeConfig() override {
        return _config;
    }
    std::shared_ptr<const Features::Kingdom::BiomeConfig> NextBiomeConfig() const override { return {}; }
    Features::Kingdom::IBiomesMap& BiomesMap() override {
        // A reference can't be empty, so a call that does need the map fails loudly here.
        throw std::logic_error("A simulated kingdom has no map");
    }
    engine::Task<> CreateNewSaveForMeta() override { co_return; }

private:
    // Nothing sets it; it exists so that CurrentBiomeConfig has a property to refer to.
    Foundation::NotifiedProperty<std::shared_ptr<const Features::Kingdom::BiomeConfig>> _config;
};

}
