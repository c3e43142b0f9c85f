#include "ui/widgets/ScaleOnPress.hpp"

#include "engine/animation/Motions.hpp"

namespace Ui {

using namespace engine;

void ScaleOnPress::OnPointerDown(const PointerEvent&) {
    if (_buttonPressedDown)
        return;
    _buttonPressedDown = true;
    _scaleTween.Kill();
    _scaleTween = ScaleTo(Target(), _scalePress, 0.05).OnComplete([this] {
        _buttonPressedDown = false;
        if (_buttonWaitingUp)
            Release();
    });
}

void ScaleOnPress::OnPointerUp(const PointerEvent&) {
    _buttonWaitingUp = true;
    if (!_buttonPressedDown)
        Release();
}

void ScaleOnPress::Release() {
    _buttonWaitingUp = false;
    _scaleTween.Kill();
    _scaleTween = ScaleTo(Target(), _normalScale, 0.1);
}

}
