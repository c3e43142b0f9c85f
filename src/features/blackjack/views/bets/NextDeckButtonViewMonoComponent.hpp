#pragma once

#include "presentation/bets/BetView.hpp"

#include <fmt/format.h>

namespace Features::BlackJack {

class NextDeckButtonViewMonoComponent final : public Presentation::BetView {
public:
    void Initialize(std::int64_t multiplier, engine::SpriteHandle background,
                    const engine::Color& textColor) {
        Show(fmt::format("x{}", multiplier), std::move(background), textColor);
    }
    BOOST_DESCRIBE_CLASS(NextDeckButtonViewMonoComponent, (Presentation::BetView), (), (), ())
};

}
