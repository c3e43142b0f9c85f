#pragma once

#include "features/blackjack/states/BlackJackCoreGameLoopState.hpp"

namespace Features::BlackJack {

class BlackJackAutoRollGameLoopState final : public BlackJackCoreGameLoopState {
public:
    engine::Task<> Enter(engine::CancellationToken token) override;
};

}
