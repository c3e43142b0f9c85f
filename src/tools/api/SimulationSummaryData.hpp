/*
 * Two running totals in one log entry; both start at 0 and are reflected together with the
 * inherited Description.
 */
#pragma once

#include "engine/reflection/Describe.hpp"
#include "tools/api/SimulationLogData.hpp"

namespace Tools {

// What a run spent and collected altogether.
struct SimulationSummaryData : SimulationLogData {
    int MoneySpendForBuilding = 0;
    int EventPointsCollected = 0;
};
BOOST_DESCRIBE_STRUCT(SimulationSummaryData, (SimulationLogData),
                      (MoneySpendForBuilding, EventPointsCollected))

}
