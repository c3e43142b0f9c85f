#pragma once

#include "features/player/IPlayerStatisticRuntimeDataService.hpp"

namespace Features::Player {

// The share of the way from the last level to the next one; all of it once there is no next one.
inline float PlayerLevelProgress(const IPlayerStatisticRuntimeDataService& levels, std::int64_t crowns) {
    const int reached = levels.GetClampedForReachedLevelValue(crowns);
    const int next = levels.GetNextRequiredBuyBuildings(reached);
    const int before = levels.GetBeforeRequiredBuyBuildings(reached);
    if (reached >= next)
        return 1;
    return float(reached - before) / float(next - before);
}

}
