#pragma once

#include "engine/reflection/Describe.hpp"
#include "tools/api/SimulationLogData.hpp"

#include <cstdint>

namespace Tools {

// One visit to a bonus mode.
struct SimulationGameModeData : SimulationLogData {
    std::int64_t RewardAmount = 0;
    int Bet = 0;
};
// In the order of the log file.
BOOST_DESCRIBE_STRUCT(SimulationGameModeData, (), (RewardAmount, Description, Bet))

}
