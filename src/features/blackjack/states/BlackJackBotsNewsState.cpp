#include "features/blackjack/states/BlackJackBotsNewsState.hpp"

#include "features/blackjack/states/BlackJackResolveEnergyState.hpp"

namespace Features::BlackJack {

using namespace engine;

Task<> BlackJackBotsNewsState::Enter(CancellationToken token) {
    if (auto* bots = _botsService.Find())
        bots->ApplyBotsAttack();
    EnterNext<BlackJackResolveEnergyState>(token);
    return {};
}

}
