#include "features/blackjack/states/BlackJackEnableInputState.hpp"

#include "features/blackjack/states/BlackJackResolveEnergyState.hpp"

namespace Features::BlackJack {

using namespace engine;

Task<> BlackJackEnableInputState::Enter(CancellationToken token) {
    _inputService->UnlockInput();
    EnterNext<BlackJackResolveEnergyState>(token);
    return {};
}

}
