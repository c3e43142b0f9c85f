#pragma once

#include "features/minislot/rules/MiniSlotReward.hpp"

#include <map>
#include <string>
#include <vector>

namespace Features::MiniSlot {

// What has left the machine. It is saved before it is queued for the player, so it is queued again when the
// game ends between the two.
struct MiniSlotGiveout {
    int Number = 0;
    std::int64_t Money = 0;
    std::int64_t Energy = 0;
};
BOOST_DESCRIBE_STRUCT(MiniSlotGiveout, (), (Number, Money, Energy))

struct MiniSlotSaveData {
    // Of the run that the record belongs to.
    std::string ID;
    // Won since the player last took his win.
    std::int64_t CurrentMoneyPlayer = 0;
    std::int64_t CurrentEnergyPlayer = 0;
    // The steps of the bars.
    int MultiplierEnergy = 0;
    int MultiplierCoins = 0;
    int CurrentSpinMultiplier = 0; // the bet; 0 before the first visit
    int IndexSpinMultiplier = 0;
    bool IsBonusGame = false;
    // On the reel, from the top.
    std::vector<MiniSlotRewardType> MiniSlotRewardTypes;
    // Taken, and given out when the player leaves.
    std::int64_t MoneyReward = 0;
    std::int64_t EnergyReward = 0;
    // As long as something grows with it.
    bool IsBetFixed = false;
    // For how many more spins these stay away.
    std::map<MiniSlotRewardType, int> Locks;
    // The last spin and what it costs, until that is paid.
    int Spin = 0;
    int SpinPrice = 0;
    MiniSlotGiveout Giveout;
};
BOOST_DESCRIBE_STRUCT(MiniSlotSaveData, (),
                      (ID, CurrentMoneyPlayer, CurrentEnergyPlayer, MultiplierEnergy, MultiplierCoins,
                       CurrentSpinMultiplier, IndexSpinMultiplier, IsBonusGame, MiniSlotRewardTypes,
                       MoneyReward, EnergyReward, IsBetFixed, Locks, Spin, SpinPrice, Giveout))

struct MiniSlotStorageData {
    MiniSlot::MiniSlotSaveData MiniSlotSaveData;
};
BOOST_DESCRIBE_STRUCT(MiniSlotStorageData, (), (MiniSlotSaveData))

}
