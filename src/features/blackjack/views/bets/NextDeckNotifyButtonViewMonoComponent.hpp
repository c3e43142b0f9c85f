#pragma once

#include "features/blackjack/views/bets/BetViewMonoComponent.hpp"

#include <fmt/format.h>

namespace Features::BlackJack {

class NextDeckNotifyButtonViewMonoComponent final : public BetViewMonoComponent {
public:
    void Initialize(float multiplier, engine::SpriteHandle background, const engine::Color& textColor,
                    bool isMaxLevel) {
        Show(isMaxLevel ? "MAX" : fmt::format("x{}", multiplier), std::move(background), textColor);
    }
    BOOST_DESCRIBE_CLASS(NextDeckNotifyButtonViewMonoComponent, (BetViewMonoComponent), (), (), ())
};

}
