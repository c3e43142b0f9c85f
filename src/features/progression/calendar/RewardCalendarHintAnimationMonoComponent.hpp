#pragma once

#include "engine/animation/Motions.hpp"
#include "engine/ui/Button.hpp"

namespace Features::Progression {

// A tap on the sign shows the tooltip, the next one hides it.
class RewardCalendarHintAnimationMonoComponent final : public engine::Component {
public:
    void OnCreated() override {
        _tooltip->SetLocalScale({});
        _click = _button->Clicked.Subscribe([this] { Toggle(); });
    }

private:
    void Toggle() {
        _isShown = !_isShown;
        engine::ScaleTo(*_tooltip, _isShown ? 1.0f : 0.0f, 0.18)
            .SetEase(_isShown ? engine::Ease::OutBack : engine::Ease::InBack);
    }

    engine::Ref<engine::Button> _button;
    engine::Ref<engine::Transform> _tooltip;
    engine::Subscription _click;
    bool _isShown = false;

    BOOST_DESCRIBE_CLASS(RewardCalendarHintAnimationMonoComponent, (), (), (), (_button, _tooltip))
};

}
