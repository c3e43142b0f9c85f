#pragma once

#include "engine/animation/Motions.hpp"
#include "engine/ui/Button.hpp"

namespace Features::Progression {

// A tap on the sign shows the tooltip, a tap on either hides it.
class RewardCalendarHintAnimationMonoComponent final : public engine::Component {
public:
    void OnCreated() override {
        _tooltip->GetTransform().SetLocalScale({});
        for (const auto& button : {_button, _tooltip})
            _clicks += button->Clicked.Subscribe([this] { Toggle(); });
    }

private:
    void Toggle() {
        _isShown = !_isShown;
        engine::ScaleTo(_tooltip->GetTransform(), _isShown ? 1.0f : 0.0f, 0.18)
            .SetEase(_isShown ? engine::Ease::OutBack : engine::Ease::InBack);
    }

    engine::Ref<engine::Button> _button, _tooltip;
    engine::Subscriptions _clicks;
    bool _isShown = false;

    BOOST_DESCRIBE_CLASS(RewardCalendarHintAnimationMonoComponent, (), (), (), (_button, _tooltip))
};

}
