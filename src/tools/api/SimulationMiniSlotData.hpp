/*
 * A log entry for rewards that fills in its own Description, so whoever creates it has only the
 * rewards to add.
 */
#pragma once

#include "engine/reflection/Describe.hpp"
#include "rewards/model/RewardBase.hpp"
#include "tools/api/SimulationLogData.hpp"

namespace Tools {

// What the slot machine gave.
struct SimulationMiniSlotData : SimulationLogData {
    SimulationMiniSlotData() { Description = "MiniSlot"; }
    Rewards::RewardsList Rewards;
};
BOOST_DESCRIBE_STRUCT(SimulationMiniSlotData, (SimulationLogData), (Rewards))

}
