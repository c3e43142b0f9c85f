#include "features/blackjack/states/BlackJackFinalStateResolver.hpp"

#include "features/blackjack/states/BlackJackEnableInputState.hpp"
#include "features/blackjack/states/BlackJackEnergyDeckChangerState.hpp"
#include "features/blackjack/states/BlackJackEnergyEndState.hpp"

namespace Features::BlackJack {

using namespace engine;

Task<> BlackJackFinalStateResolver::Enter(CancellationToken token) {
    const std::int64_t energy = _energyService->Energy().Value();
    if (energy >= 1 && energy < _deckLevelsService->GetMultiplier())
        EnterNext<BlackJackEnergyDeckChangerState>(token);
    else if (energy != 0 || IsSimulation())
        EnterNext<BlackJackEnableInputState>(token);
    else
        EnterNext<BlackJackEnergyEndState>(token);
    return {};
}

}
