#pragma once

#include "engine/animation/Tween.hpp"
#include "engine/ui/Button.hpp"

namespace Presentation {

// A switch whose knob slides between its two ends. Its owner decides what it shows.
class ToggleViewMonoComponent final : public engine::Component {
public:
    engine::Button& Button() const { return *_button; }
    void Initialize(bool disabled);
    // Ends when the knob has arrived.
    engine::Task<> SetToggle(bool disabled, float duration);

private:
    void Show(bool disabled);
    float KnobPlace(bool disabled) const { return disabled ? _disabledX : _enabledX; }

    engine::Ref<engine::Button> _button;
    engine::Ref<engine::Image> _toggle; // the knob
    engine::Ref<engine::SceneObject> _on, _off;
    engine::SpriteHandle _onSprite, _offSprite;
    float _disabledX = -72;
    float _enabledX = 80;
    engine::Tween _tween;

    BOOST_DESCRIBE_CLASS(ToggleViewMonoComponent, (), (), (),
                         (_button, _toggle, _on, _off, _onSprite, _offSprite, _disabledX, _enabledX))
};

}
