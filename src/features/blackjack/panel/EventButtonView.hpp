#pragma once

#include "engine/drawing/Text.hpp"
#include "engine/ui/Button.hpp"
#include "ui/hud/DateTimeCounterViewTextMonoComponent.hpp"
#include "ui/widgets/FillBarHorizontal.hpp"

namespace Features::BlackJack {

// The look of a button that timed content has beside the table. A template may leave out each of its parts.
class EventButtonView final : public engine::Component {
public:
    void OnCreated() override;
    void SetPicture(const engine::SpriteHandle& picture);
    // None hides the countdown.
    void SetCountdown(const engine::Share<Foundation::DateTimeCounter>& countdown);
    // None hides the mark.
    void SetMark(const std::string& mark);
    // Ends when the bar has got there.
    engine::Task<> SetProgress(float share, float seconds = 0);
    const engine::Ref<engine::Button>& Button() const { return _button; }

private:
    engine::Ref<engine::Button> _button;
    engine::Ref<engine::Image> _picture, _progress;
    engine::Ref<engine::SceneObject> _countdown, _mark;
    engine::Ref<engine::Text> _markText;
    Ui::FillBarHorizontal _bar;

    BOOST_DESCRIBE_CLASS(EventButtonView, (), (), (),
                         (_button, _picture, _progress, _countdown, _mark, _markText))
};

}
