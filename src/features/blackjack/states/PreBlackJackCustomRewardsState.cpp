#include "features/blackjack/states/PreBlackJackCustomRewardsState.hpp"

#include "features/blackjack/states/BlackJackResolveScenarioState.hpp"

namespace Features::BlackJack {

using namespace engine;

Task<> PreBlackJackCustomRewardsState::Enter(CancellationToken token) {
    co_await _scenarios->ApplyScenarios(token);
    EnterNext<BlackJackResolveScenarioState>(token);
}

}
