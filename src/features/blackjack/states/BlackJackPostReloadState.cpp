#include "features/blackjack/states/BlackJackPostReloadState.hpp"

#include "features/blackjack/states/BlackJackFinalStateResolver.hpp"
#include "features/blackjack/states/PostBlackJackCustomRewardsState.hpp"

namespace Features::BlackJack {

using namespace engine;

Task<> BlackJackPostReloadState::Enter(CancellationToken token) {
    if (_scenarios->AnyCanBePlayed())
        EnterNext<PostBlackJackCustomRewardsState>(token);
    else
        EnterNext<BlackJackFinalStateResolver>(token);
    return {};
}

}
