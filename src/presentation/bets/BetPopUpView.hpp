/*
 * A bet view whose Initialize hands its values unchanged to the Show of the base; it adds no
 * state.
 */
#pragma once

#include "presentation/bets/BetView.hpp"

namespace Presentation {

class BetPopUpView final : public BetView {
public:
    void Initialize(std::string bet, engine::SpriteHandle background, const engine::Color& textColor) {
        Show(std::move(bet), std::move(background), textColor);
    }
    BOOST_DESCRIBE_CLASS(BetPopUpView, (BetView), (), (), ())
};

}
