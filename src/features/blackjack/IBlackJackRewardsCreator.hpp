#pragma once

#include "engine/tasks/Task.hpp"
#include "rewards/model/RewardBase.hpp"

#include <string>

namespace Features::BlackJack {

// Shows the coins that the hand on the table has won. They were paid with its stake and appear in the purse
// now.
class IBlackJackRewardsCreator {
public:
    virtual ~IBlackJackRewardsCreator() = default;
    virtual engine::Task<> ProcessReward(Rewards::SharedReward reward, std::string description) = 0;
    // Lets the coins that a game in another mode has won fly into the purse, once for all who wait for them.
    virtual engine::Task<> BringCoinsHome() = 0;
};

}
