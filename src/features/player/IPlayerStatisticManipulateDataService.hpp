#pragma once

#include "engine/tasks/Task.hpp"
#include "features/player/PlayerStatisticType.hpp"

#include <cstdint>

namespace Features::Player {

// Adds to the player's counters.
class IPlayerStatisticManipulateDataService {
public:
    virtual ~IPlayerStatisticManipulateDataService() = default;
    // Saved when the task ends.
    virtual engine::Task<> Add(PlayerStatisticType statisticType, std::int64_t value) = 0;
};

}
