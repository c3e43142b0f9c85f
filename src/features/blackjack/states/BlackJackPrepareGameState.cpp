#include "features/blackjack/states/BlackJackPrepareGameState.hpp"

#include "features/blackjack/states/BlackJackAwaitEventRewardsState.hpp"

namespace Features::BlackJack {

using namespace engine;

Task<> BlackJackPrepareGameState::Enter(CancellationToken token) {
    _cardLayoutService->Reset();
    _cardViewService->Reset();
    _gameService->UpdateLayoutForce();
    _scoreCounter->Set(_gameService->CalculateHandValue());
    co_await _screen->OpenPanels();
    if (!_tutorialService->GetTutorialStage(Presentation::StageId::BlackJack).IsCompleted)
        _screen->SetDeckAlone(true);
    EnterNext<BlackJackAwaitEventRewardsState>(token);
}

}
