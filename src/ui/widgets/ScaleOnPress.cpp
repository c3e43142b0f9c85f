#include "ui/widgets/ScaleOnPress.hpp"

#include "engine/animation/Motions.hpp"
#include "engine/ui/LastTap.hpp"

namespace Ui {

using namespace engine;

void ScaleOnPress::OnPointerDown(const PointerEvent&) {
    if (_buttonPressedDown)
        return;
    _buttonPressedDown = _isGivingWay = true;
    _buttonWaitingUp = false;
    _scaleTween.Kill();
    // At its end, and also when somebody else kills it: the button would never give way again.
    _scaleTween = ScaleTo(Target(), _scalePress, 0.05).OnKill([this] { _buttonPressedDown = false; });
}

void ScaleOnPress::OnUpdate() {
    if (!_buttonWaitingUp || _buttonPressedDown || LastTap::Current().KeepsWaiting(Holder()))
        return;
    _buttonWaitingUp = _isGivingWay = false;
    _scaleTween.Kill();
    _scaleTween = ScaleTo(Target(), _normalScale, 0.1);
}

void ScaleOnPress::OnDisabled() {
    if (!std::exchange(_isGivingWay, false))
        return;
    _buttonWaitingUp = false;
    _scaleTween.Kill();
    Target().SetLocalScale(Vector3::All(_normalScale));
}

}
