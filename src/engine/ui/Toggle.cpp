#include "engine/ui/Toggle.hpp"

namespace engine {

void Toggle::OnTapped() {
    Click();
    if (_isOn && _group && !_group->AllowsNone)
        return;
    SetOn(!_isOn);
}

void Toggle::SetOn(bool isOn) {
    if (_isOn == isOn)
        return;
    SetOnSilently(isOn);
    Changed.Raise(isOn);
}

void Toggle::SetOnSilently(bool isOn) {
    _isOn = isOn;
    Show();
    if (!_group)
        return;
    const Ref<Toggle> before = _group->_on;
    if (isOn) {
        _group->_on = this;
        if (before && before != this)
            before->SetOn(false);
    } else if (before == this)
        _group->_on = nullptr;
}

void Toggle::Show() {
    if (_onObject)
        _onObject->SetActive(_isOn);
    if (_offObject)
        _offObject->SetActive(!_isOn);
    if (_isOn && _group && !_group->_on)
        _group->_on = this;
}

}
