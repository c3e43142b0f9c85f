#include "features/blackjack/states/BlackJackResolveEventsState.hpp"

#include "features/blackjack/IBlackJackEventBarState.hpp"
#include "features/blackjack/states/BlackJackResultState.hpp"

namespace Features::BlackJack {

using namespace engine;

Task<> BlackJackResolveEventsState::Enter(CancellationToken token) {
    const auto eventBarState = StateMachine().FindStateType<IBlackJackEventBarState>();
    if (!eventBarState)
        EnterNext<BlackJackResultState>(token);
    else if (!token.IsCancelled())
        StateMachine().EnterState(*eventBarState);
    return {};
}

}
