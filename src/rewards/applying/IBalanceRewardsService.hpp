/*
 * Gives out rewards whose size is set by the game's balance and not by the caller.
 */
#pragma once

#include "rewards/model/RewardBase.hpp"

namespace Rewards {

class IBalanceRewardsService {
public:
    virtual ~IBalanceRewardsService() = default;
    // For completing the current kingdom.
    virtual RewardsList GetFullBiomeUpgradeReward() = 0;
    virtual std::int64_t GetFirstTimeGatesRobberyMoney() = 0;
};

}
