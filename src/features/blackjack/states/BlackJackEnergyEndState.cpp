#include "features/blackjack/states/BlackJackEnergyEndState.hpp"

#include "features/blackjack/states/BlackJackEnableInputState.hpp"

namespace Features::BlackJack {

using namespace engine;

Task<> BlackJackEnergyEndState::Enter(CancellationToken token) {
    co_await Tolerate(_playerSaveLoadService->Save());
    if (_energyService->Energy().Value() < 1) // some may have come while the save waited for the server
        co_await Tolerate(_energyOffer.Open());
    EnterNext<BlackJackEnableInputState>(token);
}

}
