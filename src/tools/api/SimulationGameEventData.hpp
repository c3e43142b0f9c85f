/*
 * A log entry with one count, which reflection sees beside the inherited Description.
 */
#pragma once

#include "engine/reflection/Describe.hpp"
#include "tools/api/SimulationLogData.hpp"

namespace Tools {

// Points for an event.
struct SimulationGameEventData : SimulationLogData {
    int Count = 0;
};
BOOST_DESCRIBE_STRUCT(SimulationGameEventData, (SimulationLogData), (Count))

}
