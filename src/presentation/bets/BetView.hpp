#pragma once

#include "engine/drawing/SpriteRenderer.hpp"
#include "engine/drawing/WorldText.hpp"

namespace Presentation {

// What the bet button and its popup have in common: a picture with a number, edged in the bet's colour.
class BetView : public engine::Component {
public:
    void Show(std::string text, engine::SpriteHandle background, const engine::Color& textColor) {
        _background->SetSprite(std::move(background));
        _multiplierText->SetText(std::move(text));
        _multiplierText->SetOutlineColor(textColor);
        _multiplierText->SetShadowColor(textColor);
    }

private:
    engine::Ref<engine::SpriteRenderer> _background;
    engine::Ref<engine::WorldText> _multiplierText;
    BOOST_DESCRIBE_CLASS(BetView, (), (), (), (_background, _multiplierText))
};

}
