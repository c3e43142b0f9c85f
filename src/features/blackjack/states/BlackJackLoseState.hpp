#pragma once

#include "features/blackjack/states/BlackJackResultBase.hpp"

namespace Features::BlackJack {

// A hand over 21 that is worth nothing.
class BlackJackLoseState final : public BlackJackResultBase {
public:
    engine::Task<> Enter(engine::CancellationToken token) override;
};

}
