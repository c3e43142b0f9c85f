/*
 * A log entry for rewards that sets its Description when it is constructed and leaves only the
 * list to fill.
 */
#pragma once

#include "engine/reflection/Describe.hpp"
#include "rewards/model/RewardBase.hpp"
#include "tools/api/SimulationLogData.hpp"

namespace Tools {

// What the balls gave.
struct SimulationPlinkoData : SimulationLogData {
    SimulationPlinkoData() { Description = "Plinko"; }
    Rewards::RewardsList Rewards;
};
BOOST_DESCRIBE_STRUCT(SimulationPlinkoData, (SimulationLogData), (Rewards))

}
