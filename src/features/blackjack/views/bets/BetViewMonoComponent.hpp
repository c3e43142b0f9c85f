#pragma once

#include "engine/drawing/SpriteRenderer.hpp"
#include "engine/drawing/WorldText.hpp"

namespace Features::BlackJack {

// What the bet button and its popup have in common: a picture with a number, edged in the bet's colour.
class BetViewMonoComponent : public engine::Component {
protected:
    void Show(std::string text, engine::SpriteHandle background, const engine::Color& textColor) {
        _background->SetSprite(std::move(background));
        _multiplierText->SetText(std::move(text));
        _multiplierText->SetOutlineColor(textColor);
        _multiplierText->SetShadowColor(textColor);
    }

private:
    engine::Ref<engine::SpriteRenderer> _background;
    engine::Ref<engine::WorldText> _multiplierText;
    BOOST_DESCRIBE_CLASS(BetViewMonoComponent, (), (), (), (_background, _multiplierText))
};

}
