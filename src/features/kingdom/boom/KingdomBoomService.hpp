#pragma once

#include "engine/scopes/Inject.hpp"
#include "features/collections/IChestDataService.hpp"
#include "features/globalevents/IGameContentEntityNotifyDataProvider.hpp"
#include "features/kingdom/IBiomeService.hpp"
#include "features/kingdom/IBiomesMap.hpp"
#include "features/kingdom/IUpgradeStorage.hpp"
#include "features/kingdom/boom/KingdomBoomSaveLoadService.hpp"
#include "features/kingdom/boom/KingdomBoomTables.hpp"
#include "rewards/giveout/IGiveoutRewardsService.hpp"
#include "rewards/model/IBiomeMultiplierService.hpp"
#include "rewards/model/RewardTypeExtensions.hpp"

namespace Features::Kingdom {

// Knows the prize of one run of the event, and whether the player has it.
class KingdomBoomService final : public engine::Object,
                                 public GlobalEvents::IGameContentEntityNotifyDataProvider,
                                 public SaveSystem::ISaveReader<KingdomBoomStorageData>,
                                 public SaveSystem::ISaveWriter<KingdomBoomStorageData> {
public:
    // The id tells the run from all others.
    engine::Task<> StartRun(std::string id);
    const std::string& RunId() const { return _data.Id; }
    // As they were worth when the run began.
    void CreateRewards(const KingdomBoomRewardBundlesData& bundle);
    const Rewards::RewardsList& Rewards() const { return _rewards; }
    bool IsClaimed() const { return _data.IsClaimed; }
    // A kingdom was finished since the run began, and its prize still waits for the player.
    bool IsWon() const { return !IsClaimed() && UnfinishedKingdom() > _data.Kingdom; }
    // The last kingdom has no end that would be paid.
    bool CanBeWon() const { return IsWon() || !_biomeService->BiomesMap().IsLastBiome(_data.Kingdom); }
    // From now on the prize waits in the saved queue, so nothing can take it away.
    engine::Task<> Claim();
    // For testers.
    void PretendToWin() { --_data.Kingdom; }

    engine::Task<> ConfirmOpenWindow() override;
    GlobalEvents::GameContentEntityNotifyData GetNotify() const override {
        return _data.GameContentEntityNotifyData;
    }
    void ReadSave(const KingdomBoomStorageData* data) override;
    void WriteSave(KingdomBoomStorageData& saveData) override { saveData.StorageData = _data; }

private:
    // The player's own, or the next one when he has only to move on.
    int UnfinishedKingdom() const;
    // The coins of several rewards are shown as one.
    void MergeMoney();

    Rewards::RewardsList _rewards;
    KingdomBoomSaveData _data;
    engine::Inject<KingdomBoomSaveLoadService> _saveLoadService;
    engine::Inject<Rewards::RewardTypeExtensions> _rewardFactory;
    engine::Inject<Collections::IChestDataService> _chestDataService;
    engine::Inject<Rewards::IGiveoutRewardsService> _giveoutRewardsService;
    engine::Inject<IBiomeService> _biomeService;
    engine::Inject<IUpgradeStorage> _upgradeStorage;
    engine::Inject<Rewards::IBiomeMultiplierService> _biomeMultiplierService;
};

}
