#pragma once

#include "engine/reflection/Describe.hpp"
#include "rewards/model/RewardBase.hpp"

namespace Features::EventBar {

// One step of the Event Bar's ladder.
struct EventBarReward {
    Rewards::RewardsList Rewards;
    int PointsRequired = 0;
};
BOOST_DESCRIBE_STRUCT(EventBarReward, (), (Rewards, PointsRequired))

}
