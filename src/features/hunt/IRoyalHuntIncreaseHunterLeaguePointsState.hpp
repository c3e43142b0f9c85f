#pragma once

namespace Features::Hunt {

// The same for the hunter league, which counts after the tournament.
class IRoyalHuntIncreaseHunterLeaguePointsState {
public:
    virtual ~IRoyalHuntIncreaseHunterLeaguePointsState() = default;
};

}
