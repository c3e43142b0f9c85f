#pragma once

#include "rewards/model/RewardBase.hpp"

namespace Rewards {

class IEqualityService {
public:
    virtual ~IEqualityService() = default;
    // What the player gets for an event's currency while no such event runs. An error when the table has
    // nothing for it.
    virtual SharedReward Swap(const EventReward& eventReward) = 0;
    // The same for swords.
    virtual SharedReward Swap(const FoldReward& foldReward) = 0;
};

}
