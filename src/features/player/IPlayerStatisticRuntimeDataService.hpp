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
    // What a level needs, for a player with these crowns: that of the first one that needs as many or more,
    // of the last one that he has reached, and of the next one. 0 where there is none.
    virtual int GetRequiredBuyBuildings(std::int64_t crowns) const = 0;
    virtual int GetBeforeRequiredBuyBuildings(std::int64_t crowns) const = 0;
    virtual int GetNextRequiredBuyBuildings(std::int64_t crowns) const = 0;
    // These crowns, but no fewer than ReachedLevel.
    virtual int GetClampedForReachedLevelValue(std::int64_t crowns) const = 0;
};

}
