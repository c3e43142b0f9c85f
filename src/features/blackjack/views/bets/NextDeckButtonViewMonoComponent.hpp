#pragma once

#include "features/blackjack/views/bets/BetViewMonoComponent.hpp"

#include <fmt/format.h>

namespace Features::BlackJack {

class NextDeckButtonViewMonoComponent final : public BetViewMonoComponent {
public:
    void Initialize(std::int64_t multiplier, engine::SpriteHandle background,
                    const engine::Color& textColor) {
        Show(fmt::format("x{}", multiplier), std::move(background), textColor);
    }
    BOOST_DESCRIBE_CLASS(NextDeckButtonViewMonoComponent, (BetViewMonoComponent), (), (), ())
};

}
