#pragma once

#include "engine/drawing/Text.hpp"
#include "engine/ui/Button.hpp"
#include "ui/hud/DateTimeCounterViewTextMonoComponent.hpp"

namespace Features::BlackJack {

// The look of a button that timed content has beside the table. A template may leave out each of its parts.
class EventButtonView final : public engine::Component {
public:
    void SetPicture(const engine::SpriteHandle& picture);
    // None hides the countdown.
    void SetCountdown(const engine::Share<Foundation::DateTimeCounter>& countdown);
    // None hides the mark.
    void SetMark(const std::string& mark);
    const engine::Ref<engine::Button>& Button() const { return _button; }

private:
    engine::Ref<engine::Button> _button;
    engine::Ref<engine::Image> _picture;
    engine::Ref<engine::SceneObject> _countdown, _mark;
    engine::Ref<engine::Text> _markText;

    BOOST_DESCRIBE_CLASS(EventButtonView, (), (), (), (_button, _picture, _countdown, _mark, _markText))
};

}
