#include "features/player/PlayerStatisticRuntimeDataService.hpp"

#include <algorithm>
#include <cmath>

namespace Features::Player {

namespace {

int LevelOrNone(const std::vector<int>& levels, std::vector<int>::const_iterator place) {
    return place == levels.end() ? 0 : *place;
}

}

int PlayerStatisticRuntimeDataService::GetRequiredBuyBuildings(std::int64_t crowns) const {
    return LevelOrNone(_playerLevels, std::ranges::lower_bound(_playerLevels, crowns));
}

int PlayerStatisticRuntimeDataService::GetBeforeRequiredBuyBuildings(std::int64_t crowns) const {
    const auto next = std::ranges::upper_bound(_playerLevels, crowns);
    return next == _playerLevels.begin() ? 0 : *std::prev(next);
}

int PlayerStatisticRuntimeDataService::GetNextRequiredBuyBuildings(std::int64_t crowns) const {
    return LevelOrNone(_playerLevels, std::ranges::upper_bound(_playerLevels, crowns));
}

int PlayerStatisticRuntimeDataService::GetClampedForReachedLevelValue(std::int64_t crowns) const {
    // In single precision, as the levels were always counted.
    const float highest = std::nearbyint(float(std::max(crowns, _reachedLevel)));
    constexpr int limit = std::numeric_limits<int>::max();
    return highest >= float(limit) ? limit : int(highest);
}

}
