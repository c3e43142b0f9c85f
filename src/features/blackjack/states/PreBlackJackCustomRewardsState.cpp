/*
 * Plays the queued scenarios, waits one frame and resolves again, so scenarios that stay playable
 * can't go round within a single frame.
 */
#include "features/blackjack/states/PreBlackJackCustomRewardsState.hpp"

#include "features/blackjack/states/BlackJackResolveScenarioState.hpp"

namespace Features::BlackJack {

using namespace engine;

Task<> PreBlackJackCustomRewardsState::Enter(CancellationToken token) {
    co_await _scenarios->ApplyScenarios(token);
    co_await NextFrame(token); // whatever still waits, the game goes on
    EnterNext<BlackJackResolveScenarioState>(token);
}

}
