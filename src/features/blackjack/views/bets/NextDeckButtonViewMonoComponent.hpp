#pragma once

#include "foundation/text/BetText.hpp"
#include "presentation/bets/BetView.hpp"

namespace Features::BlackJack {

class NextDeckButtonViewMonoComponent final : public Presentation::BetView {
public:
    void Initialize(std::int64_t multiplier, engine::SpriteHandle background,
                    const engine::Color& textColor) {
        Show(Foundation::BetText(multiplier), std::move(background), textColor);
    }
    BOOST_DESCRIBE_CLASS(NextDeckButtonViewMonoComponent, (Presentation::BetView), (), (), ())
};

}
