#pragma once

#include "features/player/PlayerStatisticType.hpp"

#include <cstdint>
#include <map>
#include <vector>

namespace Features::Player {

// The player's counters and levels.
class IPlayerStatisticRuntimeDataService {
public:
    virtual ~IPlayerStatisticRuntimeDataService() = default;
    virtual std::map<PlayerStatisticType, std::int64_t>& PlayerStatistics() = 0;
    // The crowns that each level of the player needs.
    virtual std::vector<int>& PlayerLevels() = 0;
    virtual std::int64_t ReachedLevel() const = 0;
    virtual void SetReachedLevel(std::int64_t reachedLevel) = 0;
    virtual int GetRequiredBuyBuildings(std::int64_t crowns) const = 0;
    virtual int GetBeforeRequiredBuyBuildings(std::int64_t crowns) const = 0;
    virtual int GetNextRequiredBuyBuildings(std::int64_t crowns) const = 0;
    virtual int GetClampedForReachedLevelValue(std::int64_t crowns) const = 0;
};

}
