#pragma once

#include "boot/IAnalyticService.hpp"
#include "features/globalevents/IGlobalEventsService.hpp"
#include "features/kingdom/IBiomeInformant.hpp"
#include "features/kingdom/IBiomeService.hpp"
#include "features/kingdom/IUpgradeStorage.hpp"
#include "features/kingdom/model/BiomesMap.hpp"
#include "features/progression/IQuestService.hpp"
#include "rewards/applying/IBalanceRewardsService.hpp"
#include "rewards/giveout/IGiveoutRewardsService.hpp"
#include "rewards/lucky/ILuckyService.hpp"
#include "savesystem/IPlayerSaveLoadService.hpp"
#include "tools/api/IGameSimulatorService.hpp"

namespace Features::Kingdom {

class BiomeService final : public engine::Object,
                           public IBiomeService,
                           public SaveSystem::ISaveReader<SaveSystem::PlayerGlobalSaveData>,
                           public SaveSystem::ISaveWriter<SaveSystem::PlayerGlobalSaveData> {
public:
    engine::Task<> Initialize() override;
    engine::Task<> LoadCurrentBiomesGroup(engine::CancellationToken token) override;
    void InitializeBiomesMap() override;
    bool OnLastBiome() const override { return _biomesMap->IsLastBiome(_currentBiomeConfig.Value()->Number); }
    int GetCurrentKingdomLevel() override { return _selection.CurrentBiomeNumber; }
    engine::Task<bool> SetupNewBiome() override;
    engine::Task<bool> SetupNewBiome(int number, engine::CancellationToken token) override;
    engine::Task<> InitializeMetaSave() override;
    Foundation::IReadonlyProperty<std::shared_ptr<const BiomeConfig>>& CurrentBiomeConfig() override {
        return _currentBiomeConfig;
    }
    std::shared_ptr<const BiomeConfig> NextBiomeConfig() const override { return _nextBiomeConfig; }
    IBiomesMap& BiomesMap() override { return *_biomesMap; }
    engine::Task<> CreateNewSaveForMeta() override;

    void ReadSave(const SaveSystem::PlayerGlobalSaveData* data) override;
    void WriteSave(SaveSystem::PlayerGlobalSaveData& saveData) override { saveData.BiomeData = _selection; }

private:
    // The buildings say it when the queue doesn't know the number in the player's own record.
    void FindPlace();
    engine::Task<> LoadNextBiome(engine::CancellationToken token);
    // Both are there before the kingdom is left, and once, however often that is begun.
    void QueueReward();
    void AddLuck(); // which the first kingdoms bring along
    std::string ClaimOf(const char* prize) const;

    SaveSystem::BiomeServiceSelectionData _selection;
    bool _isPlaceNew = false; // and not saved yet
    Foundation::NotifiedProperty<std::shared_ptr<const BiomeConfig>> _currentBiomeConfig;
    std::shared_ptr<const BiomeConfig> _nextBiomeConfig;
    engine::Inject<IBiomesMap> _biomesMap;
    engine::Inject<IBiomeInformant> _biomeInformant;
    engine::Inject<IUpgradeStorage> _upgradeStorage;
    engine::Inject<SaveSystem::IPlayerSaveLoadService> _playerSaveLoadService;
    engine::Inject<GlobalEvents::IGlobalEventsService> _globalEventsService;
    engine::Inject<Boot::IAnalyticService> _analyticService;
    engine::Inject<Rewards::IBalanceRewardsService> _balanceRewardsService;
    engine::Inject<Rewards::IGiveoutRewardsService> _giveoutRewardsService;
    engine::Inject<Rewards::ILuckyService> _luckyService;
    engine::Inject<Progression::IQuestService> _questService;
    engine::Inject<Tools::IGameSimulatorService> _gameSimulator;
};

}
