#pragma once

#include "engine/config/Config.hpp"
#include "features/kingdom/BiomeConfig.hpp"
#include "features/kingdom/IBiomeService.hpp"
#include "features/kingdom/IBiomesMap.hpp"
#include "savesystem/PlayerGlobalSaveData.hpp"
#include "savesystem/SaveLoadServiceBase.hpp"

namespace Features::Kingdom {

// A queue with one kingdom.
class FirstKingdomMap final : public engine::Object, public IBiomesMap {
public:
    void Initialize() override {}
    const std::vector<Balance::QueueKingdomsData>& GetMaps() const override { return _maps; }
    bool BiomeContainerExist(int number) const override { return number == 1; }
    bool IsLastBiome(int number) const override { return number == 1; }
    engine::Task<std::shared_ptr<const BiomeConfig>> LoadConfig(int number,
                                                                engine::CancellationToken token) override;
    void UnloadConfig(int) override {}
    engine::Task<std::optional<engine::TemplateHandle>> LoadMapActor(int,
                                                                     engine::CancellationToken) override {
        co_return std::nullopt;
    }
    // Reads the pictures of the table, which is seen first, while the start goes on.
    void PrepareTable() const;

private:
    engine::Config<BiomeConfig> _config{"kingdom/Kingdom1"};
    std::vector<Balance::QueueKingdomsData> _maps;
};

// The player's kingdom as long as there is one only. The number that is saved is kept for later.
class FirstKingdomService final : public engine::Object,
                                  public IBiomeService,
                                  public SaveSystem::ISaveReader<SaveSystem::PlayerGlobalSaveData>,
                                  public SaveSystem::ISaveWriter<SaveSystem::PlayerGlobalSaveData> {
public:
    engine::Task<> Initialize() override { return {}; }
    engine::Task<> LoadCurrentBiomesGroup(engine::CancellationToken token) override;
    void InitializeBiomesMap() override {}
    bool OnLastBiome() const override { return true; }
    int GetCurrentKingdomLevel() override { return 1; }
    engine::Task<bool> SetupNewBiome() override { co_return false; }
    engine::Task<bool> SetupNewBiome(int, engine::CancellationToken) override { co_return false; }
    engine::Task<> InitializeMetaSave() override { return {}; }
    Foundation::IReadonlyProperty<std::shared_ptr<const BiomeConfig>>& CurrentBiomeConfig() override {
        return _currentBiomeConfig;
    }
    std::shared_ptr<const BiomeConfig> NextBiomeConfig() const override { return nullptr; }
    IBiomesMap& BiomesMap() override { return _map; }
    engine::Task<> CreateNewSaveForMeta() override { return {}; }

    void ReadSave(const SaveSystem::PlayerGlobalSaveData* data) override;
    void WriteSave(SaveSystem::PlayerGlobalSaveData& saveData) override { saveData.BiomeData = _saved; }

private:
    FirstKingdomMap _map;
    Foundation::NotifiedProperty<std::shared_ptr<const BiomeConfig>> _currentBiomeConfig;
    std::optional<SaveSystem::BiomeServiceSelectionData> _saved = SaveSystem::BiomeServiceSelectionData();
};

}
