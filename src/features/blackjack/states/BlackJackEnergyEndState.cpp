#include "features/blackjack/states/BlackJackEnergyEndState.hpp"

#include "features/blackjack/states/BlackJackEnableInputState.hpp"

namespace Features::BlackJack {

using namespace engine;

Task<> BlackJackEnergyEndState::Enter(CancellationToken token) {
    constexpr float lastCoins = 1.4f;
    _table->SetResting(true);
    const Task<> save = Tolerate(_playerSaveLoadService->Save());
    co_await Pause(lastCoins, token);
    co_await save;
    co_await Tolerate(_energyOffer.Open());
    EnterNext<BlackJackEnableInputState>(token);
}

}
