#include "features/blackjack/states/BlackJackAwaitEventRewardsState.hpp"

#include "features/blackjack/states/BlackJackResolveScenarioState.hpp"

namespace Features::BlackJack {

using namespace engine;

namespace {

constexpr int framesForEvents = 10;

}

Task<> BlackJackAwaitEventRewardsState::Enter(CancellationToken token) {
    co_await Frames(framesForEvents, token);
    Tolerate(_rewardsCreator->BringCoinsHome()); // whoever needs the whole table waits for them
    EnterNext<BlackJackResolveScenarioState>(token);
}

}
