#pragma once

#include "engine/animation/Tween.hpp"
#include "engine/ui/Pointer.hpp"

namespace Ui {

// Makes a button give way under the finger. Even a quick tap shows the whole press before it springs back,
// and one that can't be followed yet keeps it pressed until then.
class ScaleOnPress final : public engine::Component,
                           public engine::IPointerDownHandler,
                           public engine::IPointerUpHandler {
public:
    void OnPointerDown(const engine::PointerEvent& event) override;
    void OnPointerUp(const engine::PointerEvent&) override { _buttonWaitingUp = true; }
    void OnUpdate() override;
    // The finger may never be lifted over a button that is gone.
    void OnDisabled() override;

private:
    engine::Transform& Target() const { return _target ? *_target : GetTransform(); }

    engine::Ref<engine::Transform> _target; // its own object when none is named
    float _scalePress = 0.9f;
    float _normalScale = 1;
    engine::Tween _scaleTween;
    bool _buttonPressedDown = false; // the press is still being shown
    bool _buttonWaitingUp = false;
    bool _isGivingWay = false;

    BOOST_DESCRIBE_CLASS(ScaleOnPress, (), (), (), (_target, _scalePress, _normalScale))
};

}
