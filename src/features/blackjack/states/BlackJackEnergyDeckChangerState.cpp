#include "features/blackjack/states/BlackJackEnergyDeckChangerState.hpp"

#include "features/blackjack/states/BlackJackEnableInputState.hpp"

namespace Features::BlackJack {

using namespace engine;

Task<> BlackJackEnergyDeckChangerState::Enter(CancellationToken token) {
    _autoRollService->AutoRollEnabled().SetValue(false);
    _nextDeckStorage->UpdateAvailableMultipliers();
    _nextDeckStorage->DecrementNextDeck();
    if (!IsSimulation())
        co_await Tolerate(_energyOffer.Open());
    else if (_energyService->Energy().Value() < _nextDeckStorage->GetMultiplierData().RewardMultiplier)
        _gameSimulator->EndSimulation(); // not even the lowest bet can be paid
    EnterNext<BlackJackEnableInputState>(token);
}

}
