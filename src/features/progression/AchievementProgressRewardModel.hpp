#pragma once

#include "engine/reflection/Describe.hpp"
#include "rewards/model/RewardBase.hpp"

namespace Features::Progression {

// A reward for the medals of all quests together.
struct AchievementProgressRewardModel {
    Rewards::SharedReward Reward;
    // The medals that it needs.
    int Score = 0;
    bool IsReceived = false;
};
BOOST_DESCRIBE_STRUCT(AchievementProgressRewardModel, (), (Reward, Score, IsReceived))

}
