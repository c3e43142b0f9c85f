#pragma once

#include "features/blackjack/views/bets/BetViewMonoComponent.hpp"

namespace Features::BlackJack {

class NextDeckNotifyButtonViewMonoComponent final : public BetViewMonoComponent {
public:
    void Initialize(std::string bet, engine::SpriteHandle background, const engine::Color& textColor) {
        Show(std::move(bet), std::move(background), textColor);
    }
    BOOST_DESCRIBE_CLASS(NextDeckNotifyButtonViewMonoComponent, (BetViewMonoComponent), (), (), ())
};

}
