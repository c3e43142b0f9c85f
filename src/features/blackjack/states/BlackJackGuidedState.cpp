#include "features/blackjack/states/BlackJackGuidedState.hpp"

namespace Features::BlackJack {

using namespace engine;

void BlackJackGuidedState::OnDeckClick() {
    _pointer->Hide();
    BlackJackGameLoopState::OnDeckClick();
}

Task<> BlackJackGuidedState::Exit(CancellationToken token) {
    _pointer->Hide();
    return BlackJackGameLoopState::Exit(token);
}

}
