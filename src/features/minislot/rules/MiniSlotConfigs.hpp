#pragma once

#include "features/minislot/rules/MiniSlotReward.hpp"

#include <map>
#include <vector>

namespace Features::MiniSlot {

// What a coin and an energy symbol pay, step by step of their bars: as often as the bar's step says. The last
// step of the coins begins the bonus game.
struct MiniSlotRewardConfiguration {
    static constexpr const char* FileName = "minislot/Reward";

    std::vector<int> CoinsMultipliers{1};
    std::vector<int> EnergyMultipliers{1};
};
BOOST_DESCRIBE_STRUCT(MiniSlotRewardConfiguration, (), (CoinsMultipliers, EnergyMultipliers))

struct MiniSlotComboLockData {
    MiniSlotRewardType ResultType{};
    int TurnsLockCount = 0;
};
BOOST_DESCRIBE_STRUCT(MiniSlotComboLockData, (), (ResultType, TurnsLockCount))

// For how many spins a symbol stays away once it is locked.
struct MiniSlotResultLockerConfig {
    static constexpr const char* FileName = "minislot/ResultLocker";

    std::vector<MiniSlotComboLockData> ComboLocks;
};
BOOST_DESCRIBE_STRUCT(MiniSlotResultLockerConfig, (), (ComboLocks))

}
