#pragma once

#include "features/blackjack/states/BlackJackResultBase.hpp"

namespace Features::BlackJack {

class BlackJackLoseState final : public BlackJackResultBase {
public:
    engine::Task<> Enter(engine::CancellationToken token) override;
};

}
