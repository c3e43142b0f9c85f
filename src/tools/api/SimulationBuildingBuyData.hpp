#pragma once

#include "engine/reflection/Describe.hpp"
#include "tools/api/SimulationLogData.hpp"

namespace Tools {

// Coins that went into a building.
struct SimulationBuildingBuyData : SimulationLogData {
    int MoneySpend = 0;
};
BOOST_DESCRIBE_STRUCT(SimulationBuildingBuyData, (SimulationLogData), (MoneySpend))

}
