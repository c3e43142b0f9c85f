#pragma once

#include "rewards/model/RewardBase.hpp"

namespace Rewards {

// What a kind of reward adds to its view, for as long as the view is there.
class IRewardEntity {
public:
    virtual ~IRewardEntity() = default;
    virtual void Initialize(SharedReward rewardBase) = 0;
    virtual void Dispose() = 0;
};

}
