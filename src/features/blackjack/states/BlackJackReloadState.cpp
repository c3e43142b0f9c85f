#include "features/blackjack/states/BlackJackReloadState.hpp"

#include "features/blackjack/states/BlackJackPostReloadState.hpp"

namespace Features::BlackJack {

using namespace engine;

Task<> BlackJackReloadState::Enter(CancellationToken token) {
    _cardLayoutService->Reset();
    _cardViewService->Reset();
    _scoreCounter->Set(0);
    EnterNext<BlackJackPostReloadState>(token);
    return {};
}

}
