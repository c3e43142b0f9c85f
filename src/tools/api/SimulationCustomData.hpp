/*
 * Adds a list of rewards to a log entry; the Description is reflected through the described base.
 */
#pragma once

#include "engine/reflection/Describe.hpp"
#include "rewards/model/RewardBase.hpp"
#include "tools/api/SimulationLogData.hpp"

namespace Tools {

// Rewards from elsewhere.
struct SimulationCustomData : SimulationLogData {
    Rewards::RewardsList Rewards;
};
BOOST_DESCRIBE_STRUCT(SimulationCustomData, (SimulationLogData), (Rewards))

}
