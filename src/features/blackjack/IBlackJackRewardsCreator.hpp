#pragma once

#include "engine/tasks/Task.hpp"
#include "rewards/model/RewardBase.hpp"

#include <string>

namespace Features::BlackJack {

// Shows what a hand has won on the table. Its coins were paid with the stake and appear in the purse now; a
// reward of another kind is paid.
class IBlackJackRewardsCreator {
public:
    virtual ~IBlackJackRewardsCreator() = default;
    virtual engine::Task<> ProcessReward(Rewards::SharedReward reward, std::string description) = 0;
    // Lets the coins that a game in another mode has won fly into the purse.
    virtual engine::Task<> BringCoinsHome() = 0;
};

}
