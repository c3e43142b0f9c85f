#pragma once

#include "features/blackjack/states/BlackJackState.hpp"

namespace Features::BlackJack {

// Gives other features a moment to queue what they want to show first.
class BlackJackAwaitEventRewardsState final : public BlackJackState {
public:
    engine::Task<> Enter(engine::CancellationToken token) override;
};

}
