#pragma once

#include "rewards/model/RewardBase.hpp"

namespace Rewards {

class IMergerRewardsService {
public:
    virtual ~IMergerRewardsService() = default;
    // Adds the second reward's amount to the first, which changes in place. Coins, energy, fold and event
    // currency can be merged, each with its own kind; anything else is an error.
    virtual void MergeRewards(RewardBase* mainReward, const RewardBase* secondaryReward) = 0;
    // One reward with the whole amount for each such currency, where its first one stood; all others stay as
    // they are.
    virtual RewardsList AddUp(const RewardsList& rewards) = 0;
};

}
