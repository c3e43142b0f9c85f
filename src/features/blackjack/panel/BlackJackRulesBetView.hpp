#pragma once

#include "engine/drawing/Image.hpp"
#include "engine/drawing/Text.hpp"

namespace Features::BlackJack {

// The bet that multiplies it.
class BlackJackRulesBetView final : public engine::Component {
public:
    void Initialize(std::string multiplierText, engine::Color outlineColor, engine::Color underlayColor,
                    engine::SpriteHandle panelImageSprite);

private:
    engine::Ref<engine::Text> _multiplierText;
    engine::Ref<engine::Image> _panelImage;
    BOOST_DESCRIBE_CLASS(BlackJackRulesBetView, (), (), (), (_multiplierText, _panelImage))
};

}
