#pragma once

namespace Features::Hunt {

// The step that a running tournament adds to the hunt's machine, between the last shot and the result. It
// ends by leaving the machine and entering RoyalHuntResolvePointsIncrementationState again.
class IRoyalHuntIncreaseTournamentPointsState {
public:
    virtual ~IRoyalHuntIncreaseTournamentPointsState() = default;
};

}
