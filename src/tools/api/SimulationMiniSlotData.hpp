#pragma once

#include "engine/reflection/Describe.hpp"
#include "logging/Log.hpp"
#include "rewards/model/RewardBase.hpp"
#include "tools/api/SimulationLogData.hpp"

namespace Tools {

struct SimulationMiniSlotData : SimulationLogData {
    SimulationMiniSlotData() { Description = "Log::MiniSlot"; }
    Rewards::RewardsList Rewards;
};
BOOST_DESCRIBE_STRUCT(SimulationMiniSlotData, (SimulationLogData), (Rewards))

}
