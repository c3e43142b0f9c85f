#pragma once

#include "features/blackjack/states/BlackJackState.hpp"

namespace Features::BlackJack {

// An event bar counts the hand before its result is shown.
class BlackJackResolveEventsState final : public BlackJackState {
public:
    engine::Task<> Enter(engine::CancellationToken token) override;
};

}
