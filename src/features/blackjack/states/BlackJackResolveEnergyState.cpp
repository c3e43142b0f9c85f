#include "features/blackjack/states/BlackJackResolveEnergyState.hpp"

#include "features/blackjack/states/BlackJackResolveGameLoopState.hpp"
#include "features/blackjack/states/BlackJackWaitForEnergyState.hpp"

namespace Features::BlackJack {

using namespace engine;
using namespace Presentation;

Task<> BlackJackResolveEnergyState::Enter(CancellationToken token) {
    const bool isResting = _energyService->Energy().Value() < 1;
    _table->SetResting(isResting);
    if (isResting)
        EnterNext<BlackJackWaitForEnergyState>(token);
    else
        EnterNext<BlackJackResolveGameLoopState>(token);
    return {};
}

}
