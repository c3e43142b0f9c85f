#pragma once

#include "features/blackjack/IBlackJackRewardsCreator.hpp"
#include "features/blackjack/states/BlackJackState.hpp"

namespace Features::BlackJack {

// Gives other features a moment to queue what they want to show first, and the player his prize from another
// mode.
class BlackJackAwaitEventRewardsState final : public BlackJackState {
public:
    engine::Task<> Enter(engine::CancellationToken token) override;

private:
    engine::Inject<IBlackJackRewardsCreator> _rewardsCreator;
};

}
