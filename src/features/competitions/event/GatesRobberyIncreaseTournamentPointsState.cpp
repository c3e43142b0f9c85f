#include "features/competitions/event/GatesRobberyIncreaseTournamentPointsState.hpp"

namespace Features::Competitions {

using namespace engine;

Task<> GatesRobberyIncreaseTournamentPointsState::Enter(CancellationToken) {
    AddPoints(_tournamentService->Type().MaxTournamentCurrencyForRobbery);
    StateMachine().EnterState(StateMachine().FindStateType<Raids::IRaidResultStep>().value());
    return {};
}

}
