#pragma once

#include "engine/config/Config.hpp"
#include "features/globalevents/RunRecord.hpp"
#include "features/minislot/rules/MiniSlotConfigs.hpp"
#include "features/minislot/rules/MiniSlotNakamaSaveLoadService.hpp"
#include "features/minislot/rules/MiniSlotTables.hpp"
#include "rewards/giveout/IGiveoutRewardsService.hpp"

namespace Features::MiniSlot {

// How the machine stands in this run, and what the player has won with it.
class MiniSlotRuntimeDataService final
    : public GlobalEvents::RunRecord<MiniSlotSaveData, &MiniSlotSaveData::ID>,
      public SaveSystem::ISaveReader<MiniSlotStorageData>,
      public SaveSystem::ISaveWriter<MiniSlotStorageData> {
public:
    // Before anything else is asked for.
    void Initialize(MiniSlotTables tables) { _tables = tables; }
    const MiniSlotTables& Tables() const { return _tables; }
    int MaxCoinsMultiplier() const { return int(_rewardConfiguration->CoinsMultipliers.size()); }
    int MaxEnergyMultiplier() const { return int(_rewardConfiguration->EnergyMultipliers.size()); }

    // What was won is safe, both bars are empty again, and a bonus game is over.
    void TakeWin();
    // The same for the coins alone.
    void TakeCoins();

    // Hands all that was taken to the give-out, which pays it once, whenever the game ends.
    Rewards::RewardsList GiveOut();
    // The same with what the player has not taken yet: his run is over.
    void GiveOutAll();
    // After a start: what was on its way when the game ended.
    Rewards::RewardsList FinishGiveout();

    engine::Task<> Save() override { return _storage->Save(); }
    void ReadSave(const MiniSlotStorageData* data) override;
    void WriteSave(MiniSlotStorageData& data) override { data.MiniSlotSaveData = _saveData; }

private:
    MiniSlotTables _tables;
    engine::Config<MiniSlotRewardConfiguration> _rewardConfiguration;
    engine::Inject<MiniSlotNakamaSaveLoadService> _storage;
    engine::Inject<Rewards::IGiveoutRewardsService> _giveoutRewardsService;
};

}
