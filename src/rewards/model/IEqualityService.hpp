#pragma once

#include "rewards/model/RewardBase.hpp"

namespace Rewards {

class IEqualityService {
public:
    virtual ~IEqualityService() = default;
    // What the player gets for an event's currency while no such event runs: as much as it would have won in
    // his kingdom. An error when the table has nothing for it.
    virtual SharedReward Swap(const EventReward& eventReward) = 0;
    // The same for points of the hunter league.
    virtual SharedReward Swap(const HunterLeagueReward& points) = 0;
    // For what a table gives, whose reader lets it grow with the kingdom.
    virtual SharedReward SwapInTable(const EventReward& eventReward) = 0;
};

}
