#pragma once

#include "engine/scopes/Inject.hpp"
#include "features/globalevents/GameContentEntity.hpp"
#include "features/globalevents/IGameContentEntityNotifyDataProvider.hpp"
#include "features/kingdom/IBiomeService.hpp"
#include "features/kingdom/boom/KingdomBoomSaveData.hpp"
#include "features/kingdom/boom/KingdomBoomTables.hpp"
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
    engine::Task<> Initialize(KingdomBoomRewardBundlesData bundle, std::string id);
    const Rewards::RewardsList& Rewards() const { return _rewards; }
    bool IsClaimed() const { return _data.IsClaimed; }
    // A kingdom was finished in an earlier session, which ended before the prize was paid.
    bool IsWon() const { return !IsClaimed() && _biomeService->GetCurrentKingdomLevel() > _data.Kingdom; }
    // The last kingdom has no end that would be paid.
    bool CanBeWon() const { return IsWon() || !_biomeService->OnLastBiome(); }
    // Lets the prize wait for the player there, even if the event ends before he comes.
    void BringPrizeTo(Boot::GameModeStateMachine& table);
    engine::Task<> ConfirmClaim();

    engine::Task<> ConfirmOpenWindow() override;
    GlobalEvents::GameContentEntityNotifyData GetNotify() const override {
        return _data.GameContentEntityNotifyData;
    }
    void ReadSave(const KingdomBoomStorageData* data) override {
        _data = data ? data->StorageData : KingdomBoomSaveData();
    }
    void WriteSave(KingdomBoomStorageData& saveData) override { saveData.StorageData = _data; }

private:
    void CreateRewards(const KingdomBoomRewardBundlesData& bundle);
    // The coins of several rewards are shown as one.
    void MergeMoney();

    Rewards::RewardsList _rewards;
    KingdomBoomSaveData _data;
    engine::Inject<KingdomBoomSaveLoadService> _saveLoadService;
    engine::Inject<Rewards::RewardTypeExtensions> _rewardFactory;
    engine::Inject<GlobalEvents::GameContentEntity> _run;
    engine::Inject<IBiomeService> _biomeService;
    engine::Inject<Rewards::IBiomeMultiplierService> _biomeMultiplierService;
};

}
