#pragma once

#include "engine/reflection/Describe.hpp"
#include "rewards/model/RewardBase.hpp"
#include "tools/api/SimulationLogData.hpp"

#include <cstdint>

namespace Tools {

// One hand.
struct SimulationTurnData : SimulationLogData {
    int Score = 0;
    Rewards::SharedReward Reward;
    std::int64_t Bet = 0;
};
// In the order of the log file.
BOOST_DESCRIBE_STRUCT(SimulationTurnData, (), (Score, Reward, Description, Bet))

}
