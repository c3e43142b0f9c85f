#pragma once

#include "rewards/model/RewardBase.hpp"

namespace Features::Collections {

// What complete sets and books give.
class ICollectableNetworkRewardSpawner {
public:
    virtual ~ICollectableNetworkRewardSpawner() = default;
    virtual Rewards::RewardsList GetBookReward() const = 0;
    virtual Rewards::RewardsList GetCollectionReward(int indexSet) const = 0;
};

}
