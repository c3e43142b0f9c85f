#pragma once

#include "engine/drawing/Sprite.hpp"
#include "engine/math/Color.hpp"

namespace Features::BlackJack {

// How panels show the bet, below the highest one and at it. It is found among the table's services.
struct MultiplierUIPanelConfiguration {
    static constexpr const char* FileName = "blackjack/MultiplierUIPanel";

    engine::SpriteHandle DefaultMultiplierContainerSprite, MaxMultiplierContainerSprite;
    // Of the text's edge.
    engine::Color ColorTextDefaultMultiplier, ColorTextMaxMultiplier;

    const engine::SpriteHandle& SpriteOf(bool isMaxBet) const {
        return isMaxBet ? MaxMultiplierContainerSprite : DefaultMultiplierContainerSprite;
    }
    const engine::Color& ColorOf(bool isMaxBet) const {
        return isMaxBet ? ColorTextMaxMultiplier : ColorTextDefaultMultiplier;
    }
};
BOOST_DESCRIBE_STRUCT(MultiplierUIPanelConfiguration, (),
                      (DefaultMultiplierContainerSprite, MaxMultiplierContainerSprite,
                       ColorTextDefaultMultiplier, ColorTextMaxMultiplier))

}
