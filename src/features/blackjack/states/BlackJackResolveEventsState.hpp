#pragma once

#include "features/blackjack/states/BlackJackState.hpp"

namespace Features::BlackJack {

class BlackJackResolveEventsState final : public BlackJackState {
public:
    engine::Task<> Enter(engine::CancellationToken token) override;
};

}
