#include "features/blackjack/states/BlackJackFinalStateResolver.hpp"

#include "engine/tasks/Pace.hpp"
#include "features/blackjack/states/BlackJackEnableInputState.hpp"
#include "features/blackjack/states/BlackJackEnergyDeckChangerState.hpp"
#include "features/blackjack/states/BlackJackEnergyEndState.hpp"
#include "features/blackjack/states/BlackJackPostReloadState.hpp"

namespace Features::BlackJack {

using namespace engine;

Task<> BlackJackFinalStateResolver::Enter(CancellationToken token) {
    const std::int64_t energy = _energyService->Energy().Value();
    if (energy >= _deckLevelsService->GetMultiplier() || (energy == 0 && IsSimulation())) {
        EnterNext<BlackJackEnableInputState>(token);
        co_return;
    }
    constexpr float lastCoins = 1.4f;
    _table->SetResting(energy == 0);
    co_await WasCancelled(Pause(lastCoins, token));
    if (_scenarios->AnyCanBePlayed()) // a gift that has come meanwhile may bring some
        EnterNext<BlackJackPostReloadState>(token);
    else if (energy == 0)
        EnterNext<BlackJackEnergyEndState>(token);
    else
        EnterNext<BlackJackEnergyDeckChangerState>(token);
}

}
