#pragma once

#include "features/competitions/event/TournamentPointsState.hpp"
#include "features/hunt/IRoyalHuntIncreaseTournamentPointsState.hpp"

namespace Features::Competitions {

class RoyalHuntIncreaseTournamentPointsState final : public TournamentPointsState,
                                                     public Hunt::IRoyalHuntIncreaseTournamentPointsState {
public:
    engine::Task<> Enter(engine::CancellationToken token) override;
};

}
