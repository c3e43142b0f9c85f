#pragma once

#include "rewards/model/RewardBase.hpp"

namespace Rewards {

// Whether the reward is of one of these classes or derived from it. None is of no class.
template <class... Classes>
bool IsAnyOf(const SharedReward& reward) {
    return (dynamic_cast<const Classes*>(reward.get()) || ...);
}

}
