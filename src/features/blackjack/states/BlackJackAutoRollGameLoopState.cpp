#include "features/blackjack/states/BlackJackAutoRollGameLoopState.hpp"

namespace Features::BlackJack {

using namespace engine;

Task<> BlackJackAutoRollGameLoopState::Enter(CancellationToken token) {
    co_await BlackJackCoreGameLoopState::Enter(token);
    SetupCards();
    co_await PlayHand(token);
}

}
