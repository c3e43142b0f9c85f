#include "features/blackjack/states/BlackJackSetupDeckState.hpp"

#include "features/blackjack/states/BlackJackPrepareGameState.hpp"

namespace Features::BlackJack {

using namespace engine;

Task<> BlackJackSetupDeckState::Enter(CancellationToken token) {
    _gameService->SetupDecks(_deckDataService->CreateGameDeck(), _deckDataService->CreatePreparedDeck());
    co_await _gameService->Initialize();
    token.ThrowIfCancelled();
    co_await StateMachine().EnterState<BlackJackPrepareGameState>();
}

}
