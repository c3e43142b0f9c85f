#include "features/blackjack/states/BlackJackGiveoutRewardsState.hpp"

#include "features/blackjack/states/BlackJackResolveScenarioState.hpp"

namespace Features::BlackJack {

using namespace engine;

Task<> BlackJackGiveoutRewardsState::Enter(CancellationToken token) {
    co_await _giveoutRewardsService->PlayRewardsGiveout();
    EnterNext<BlackJackResolveScenarioState>(token);
}

}
