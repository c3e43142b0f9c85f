#pragma once

#include "features/player/IPlayerStatisticRuntimeDataService.hpp"

#include <optional>

namespace Features::Player {

// The share of the way from the last level to the next one; none beyond the last level.
inline std::optional<float> PlayerLevelProgress(const IPlayerStatisticRuntimeDataService& levels,
                                                std::int64_t crowns) {
    const int reached = levels.GetClampedForReachedLevelValue(crowns);
    const int next = levels.GetNextRequiredBuyBuildings(reached);
    const int before = levels.GetBeforeRequiredBuyBuildings(reached);
    if (reached >= next)
        return std::nullopt;
    return float(reached - before) / float(next - before);
}

}
