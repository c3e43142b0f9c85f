#include "features/blackjack/states/BlackJackSimulationBeforeClickState.hpp"

#include "features/blackjack/states/BlackJackAutoRollGameLoopState.hpp"
#include "features/blackjack/states/BlackJackGameLoopState.hpp"

namespace Features::BlackJack {

using namespace engine;

Task<> BlackJackSimulationBeforeClickState::Enter(CancellationToken token) {
    if (_detours->TryBeforeHand())
        return {};
    if (_autoRollService->AutoRollEnabled().Value())
        EnterNext<BlackJackAutoRollGameLoopState>(token);
    else
        EnterNext<BlackJackGameLoopState>(token);
    return {};
}

}
