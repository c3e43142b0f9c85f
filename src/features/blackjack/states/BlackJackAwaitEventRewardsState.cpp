#include "features/blackjack/states/BlackJackAwaitEventRewardsState.hpp"

#include "features/blackjack/states/BlackJackResolveScenarioState.hpp"

namespace Features::BlackJack {

using namespace engine;

namespace {

constexpr int framesForEvents = 10;

}

Task<> BlackJackAwaitEventRewardsState::Enter(CancellationToken token) {
    co_await Frames(framesForEvents, token);
    co_await Tolerate(_rewardsCreator->BringCoinsHome());
    EnterNext<BlackJackResolveScenarioState>(token);
}

}
