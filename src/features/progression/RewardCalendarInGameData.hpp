#pragma once

#include "engine/reflection/Describe.hpp"
#include "rewards/model/RewardBase.hpp"

namespace Features::Progression {

// One day of the reward calendar. The service, the give-out and the views share it.
struct RewardCalendarInGameData {
    int Day = 0;
    bool IsClaimed = false;
    Rewards::RewardsList Rewards;
};
BOOST_DESCRIBE_STRUCT(RewardCalendarInGameData, (), (Day, IsClaimed, Rewards))

}
