#include "features/blackjack/states/BlackJackGiveoutRewardsState.hpp"

#include "features/blackjack/states/BlackJackResolveScenarioState.hpp"

namespace Features::BlackJack {

using namespace engine;

Task<> BlackJackGiveoutRewardsState::Enter(CancellationToken token) {
    co_await _giveoutRewardsService->PlayRewardsGiveout();
    co_await NextFrame(token); // whatever still waits, the game goes on
    EnterNext<BlackJackResolveScenarioState>(token);
}

}
