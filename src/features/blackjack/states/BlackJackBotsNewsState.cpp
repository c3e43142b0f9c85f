#include "features/blackjack/states/BlackJackBotsNewsState.hpp"

#include "features/blackjack/states/BlackJackResolveEnergyState.hpp"

namespace Features::BlackJack {

using namespace engine;

Task<> BlackJackBotsNewsState::Enter(CancellationToken token) {
    auto* bots = _botsService.Find();
    if (bots && bots->IsAttackDue()) {
        // Who has just won something is to see it in his purse before it is robbed.
        co_await Tolerate(_flyingEffectsService->WaitForLast(token));
        bots->ApplyBotsAttack();
    }
    EnterNext<BlackJackResolveEnergyState>(token);
}

}
