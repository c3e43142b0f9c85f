#include "features/competitions/event/RoyalHuntIncreaseTournamentPointsState.hpp"

#include "features/hunt/RoyalHuntResolvePointsIncrementationState.hpp"

namespace Features::Competitions {

using namespace engine;

Task<> RoyalHuntIncreaseTournamentPointsState::Enter(CancellationToken) {
    AddPoints(_tournamentService->Type().MaxTournamentCurrencyForDuck);
    Foundation::StateMachine& hunt = StateMachine();
    hunt.RemoveState<RoyalHuntIncreaseTournamentPointsState>();
    hunt.EnterState<Hunt::RoyalHuntResolvePointsIncrementationState>();
    return {};
}

}
