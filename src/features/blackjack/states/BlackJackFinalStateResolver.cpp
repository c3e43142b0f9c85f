#include "features/blackjack/states/BlackJackFinalStateResolver.hpp"

#include "engine/tasks/Pace.hpp"
#include "features/blackjack/states/BlackJackEnableInputState.hpp"
#include "features/blackjack/states/BlackJackEnergyDeckChangerState.hpp"
#include "features/blackjack/states/BlackJackEnergyEndState.hpp"
#include "features/blackjack/states/BlackJackPostReloadState.hpp"

namespace Features::BlackJack {

using namespace engine;

Task<> BlackJackFinalStateResolver::Enter(CancellationToken token) {
    const auto& energy = _energyService->Energy();
    if (IsBetCovered() || (energy.Value() == 0 && IsSimulation())) {
        EnterNext<BlackJackEnableInputState>(token);
        co_return;
    }
    constexpr float lastCoins = 1.4f;
    _table->SetResting(energy.Value() == 0);
    co_await WasCancelled(Pause(lastCoins, token));
    if (_scenarios->AnyCanBePlayed()) // a gift that has come meanwhile may bring some
        EnterNext<BlackJackPostReloadState>(token);
    else if (IsBetCovered()) // the player was away during the pause
        EnterNext<BlackJackEnableInputState>(token);
    else if (energy.Value() == 0)
        EnterNext<BlackJackEnergyEndState>(token);
    else
        EnterNext<BlackJackEnergyDeckChangerState>(token);
}

bool BlackJackFinalStateResolver::IsBetCovered() {
    return _energyService->Energy().Value() >= _deckLevelsService->GetMultiplier();
}

}
