#include "features/blackjack/states/BlackJackResolveEnergyState.hpp"

#include "features/blackjack/states/BlackJackResolveGameLoopState.hpp"
#include "features/blackjack/states/BlackJackWaitForEnergyState.hpp"

namespace Features::BlackJack {

using namespace engine;
using namespace Presentation;

Task<> BlackJackResolveEnergyState::Enter(CancellationToken token) {
    if (_energyService->Energy().Value() < 1)
        EnterNext<BlackJackWaitForEnergyState>(token);
    else
        EnterNext<BlackJackResolveGameLoopState>(token);
    return {};
}

}
