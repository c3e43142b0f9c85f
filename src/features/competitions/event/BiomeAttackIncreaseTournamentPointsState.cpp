#include "features/competitions/event/BiomeAttackIncreaseTournamentPointsState.hpp"

namespace Features::Competitions {

using namespace engine;

Task<> BiomeAttackIncreaseTournamentPointsState::Enter(CancellationToken) {
    AddPoints(_tournamentService->Type().MaxTournamentCurrencyForAttack);
    StateMachine().EnterState(StateMachine().FindStateType<Raids::IRaidResultStep>().value());
    return {};
}

}
