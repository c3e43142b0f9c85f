#pragma once

#include "engine/drawing/Image.hpp"
#include "engine/drawing/Text.hpp"

namespace Ui {

// Takes the colour out of a button's words while its picture has none.
class GreyLabel final : public engine::Component {
public:
    void OnUpdate() override {
        const bool isGrey = _button->GetSprite() == _greySprite;
        if (isGrey == std::exchange(_isGrey, isGrey))
            return;
        if (isGrey)
            _color = _label->OutlineColor();
        _label->SetOutlineColor(isGrey ? _greyColor : _color);
        _label->SetShadowColor(isGrey ? _greyColor : _color);
    }

private:
    engine::Ref<engine::Image> _button;
    engine::Ref<engine::Text> _label;
    engine::SpriteHandle _greySprite;
    engine::Color _greyColor;
    engine::Color _color;
    bool _isGrey = false;

    BOOST_DESCRIBE_CLASS(GreyLabel, (), (), (), (_button, _label, _greySprite, _greyColor))
};

}
