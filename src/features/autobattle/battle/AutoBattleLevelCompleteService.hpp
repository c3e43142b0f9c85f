#pragma once

#include "features/autobattle/battle/AutoBattleLevelService.hpp"
#include "features/autobattle/battle/AutoBattleRewardGiver.hpp"
#include "rewards/model/RewardTypeExtensions.hpp"

namespace Features::AutoBattle {

struct AutoBattleWheelConfig {
    static constexpr const char* FileName = "autobattle/Wheel";

    std::vector<int> Multipliers{1}; // one for each slice
    double DecelerationTime = 5;     // seconds
    int CountRotations = 5;          // whole turns before it stops
};
BOOST_DESCRIBE_STRUCT(AutoBattleWheelConfig, (), (Multipliers, DecelerationTime, CountRotations))

// Where the wheel will stop, and what that brings.
struct AutoBattleWheelResult {
    int Slot = 0;
    int Multiplier = 1;
    std::int64_t LevelSum = 0;    // what the level gives without the wheel
    Rewards::SharedReward Reward; // with the multiplier
};

// Pays for a level that is won and leads to the next one, both in one save.
class AutoBattleLevelCompleteService final : public engine::Object {
public:
    AutoBattleLevelCompleteType Kind() const;
    // What the level has for the player: all of it, or one to choose.
    Rewards::RewardsList LevelRewards() const;
    AutoBattleWheelResult SpinWheel() const;

    // They go into the bag. After the last level the battle is finished.
    void Complete(const Rewards::RewardsList& won);
    // For a player whose battle has ended before he could choose or spin.
    void CompleteUnseen();

private:
    Rewards::RewardsList CreateRewards() const;

    engine::Config<AutoBattleWheelConfig> _wheel;
    engine::Inject<AutoBattleSaveLoadService> _saveLoadService;
    engine::Inject<AutoBattleLevelService> _levelService;
    engine::Inject<Rewards::RewardTypeExtensions> _rewardTypeExtensions;
    engine::Inject<Rewards::IBiomeMultiplierService> _biomeMultiplierService;
};

}
