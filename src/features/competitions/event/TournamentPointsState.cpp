#include "features/competitions/event/TournamentPointsState.hpp"

#include "boot/GameModeStateMachine.hpp"
#include "features/blackjack/IWonGameService.hpp"

namespace Features::Competitions {

void TournamentPointsState::AddPoints(int points) {
    const auto& table = _gameModesService->BlackJack();
    const auto* visit = table ? table->Resolve<BlackJack::IWonGameService>() : nullptr;
    _tournamentService->IncreasePlayerScore(visit ? int(points * visit->VisitBet()) : points);
}

}
