#pragma once

#include "engine/tasks/Task.hpp"
#include "rewards/model/RewardBase.hpp"

#include <string>

namespace Features::BlackJack {

// Shows a reward on the table and pays it.
class IBlackJackRewardsCreator {
public:
    virtual ~IBlackJackRewardsCreator() = default;
    virtual engine::Task<> ProcessReward(Rewards::SharedReward reward, std::string description) = 0;
};

}
