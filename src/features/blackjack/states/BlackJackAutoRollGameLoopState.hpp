#pragma once

#include "features/blackjack/states/BlackJackCoreGameLoopState.hpp"

namespace Features::BlackJack {

// Deals by itself while the player plays with "Hold for auto".
class BlackJackAutoRollGameLoopState final : public BlackJackCoreGameLoopState {
public:
    engine::Task<> Enter(engine::CancellationToken token) override;
};

}
