#include "features/blackjack/states/BlackJackEnergyEndState.hpp"

#include "features/blackjack/states/BlackJackEnableInputState.hpp"

namespace Features::BlackJack {

using namespace engine;

Task<> BlackJackEnergyEndState::Enter(CancellationToken token) {
    co_await Tolerate(_playerSaveLoadService->Save());
    co_await Tolerate(_energyOffer.Open());
    EnterNext<BlackJackEnableInputState>(token);
}

}
