#include "features/hunt/RoyalHuntResolvePointsIncrementationState.hpp"

#include "features/hunt/DuckHuntResultState.hpp"
#include "features/hunt/IRoyalHuntIncreaseHunterLeaguePointsState.hpp"
#include "features/hunt/IRoyalHuntIncreaseTournamentPointsState.hpp"

namespace Features::Hunt {

using namespace engine;

Task<> RoyalHuntResolvePointsIncrementationState::Enter(CancellationToken) {
    if (const auto tournament = StateMachine().FindStateType<IRoyalHuntIncreaseTournamentPointsState>())
        return StateMachine().EnterState(*tournament);
    if (const auto league = StateMachine().FindStateType<IRoyalHuntIncreaseHunterLeaguePointsState>())
        return StateMachine().EnterState(*league);
    return StateMachine().EnterState<DuckHuntResultState>();
}

}
