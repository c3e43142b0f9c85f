#include "features/blackjack/states/PostBlackJackCustomRewardsState.hpp"

#include "features/blackjack/states/BlackJackPostReloadState.hpp"

namespace Features::BlackJack {

using namespace engine;

Task<> PostBlackJackCustomRewardsState::Enter(CancellationToken token) {
    co_await _scenarios->ApplyScenarios(token);
    co_await NextFrame(token); // whatever still waits, the game goes on
    EnterNext<BlackJackPostReloadState>(token);
}

}
