#include "features/competitions/event/TournamentPointsState.hpp"

#include "boot/GameModeStateMachine.hpp"
#include "features/blackjack/IDeckLevelsService.hpp"

namespace Features::Competitions {

void TournamentPointsState::AddPoints(int points) {
    const auto& table = _gameModesService->BlackJack();
    const auto* bet = table ? table->Resolve<BlackJack::IDeckLevelsService>() : nullptr;
    _tournamentService->IncreasePlayerScore(bet ? int(points * bet->GetMultiplier()) : points);
}

}
