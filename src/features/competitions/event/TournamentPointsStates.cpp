#include "features/competitions/event/TournamentPointsStates.hpp"

#include "boot/GameModeStateMachine.hpp"
#include "features/blackjack/IDeckLevelsService.hpp"
#include "features/hunt/RoyalHuntResolvePointsIncrementationState.hpp"

namespace Features::Competitions {

using namespace engine;

void TournamentPointsState::AddPoints(int points) {
    const auto& table = _gameModesService->BlackJack();
    const auto* bet = table ? table->Resolve<BlackJack::IDeckLevelsService>() : nullptr;
    _tournamentService->IncreasePlayerScore(bet ? int(points * bet->GetMultiplier()) : points);
}

Task<> BiomeAttackIncreaseTournamentPointsState::Enter(CancellationToken) {
    AddPoints(_tournamentService->Type().MaxTournamentCurrencyForAttack);
    StateMachine().EnterState(StateMachine().FindStateType<Raids::IRaidResultStep>().value());
    return {};
}

Task<> GatesRobberyIncreaseTournamentPointsState::Enter(CancellationToken) {
    AddPoints(_tournamentService->Type().MaxTournamentCurrencyForRobbery);
    StateMachine().EnterState(StateMachine().FindStateType<Raids::IRaidResultStep>().value());
    return {};
}

Task<> RoyalHuntIncreaseTournamentPointsState::Enter(CancellationToken) {
    AddPoints(_tournamentService->Type().MaxTournamentCurrencyForDuck);
    Foundation::StateMachine& hunt = StateMachine();
    hunt.RemoveState<RoyalHuntIncreaseTournamentPointsState>();
    hunt.EnterState<Hunt::RoyalHuntResolvePointsIncrementationState>();
    return {};
}

}
