#include "features/minislot/panel/MiniSlotSpinButtonViewMonoComponent.hpp"

namespace Features::MiniSlot {

using namespace engine;

void MiniSlotSpinButtonViewMonoComponent::ChangeViewSpinButton(bool isAutoSpin, bool isBonusGame) {
    _isAutoSpin = isAutoSpin;
    _isBonusGame = isBonusGame;
    _autoSpinText->SetText(isAutoSpin ? "TAP TO STOP" : "HOLD FOR AUTO");
    for (Text* text : {_spinText.Get(), _autoSpinText.Get()}) {
        text->SetOutlineColor(isBonusGame ? _bonusOutline : _outline);
        text->SetShadowColor(isBonusGame ? _bonusOutline : _outline);
    }
    SetDown(false);
}

void MiniSlotSpinButtonViewMonoComponent::SetDown(bool isDown) {
    constexpr float way = 14; // that the button's face moves
    isDown |= _isAutoSpin;
    _spinButtonImage->SetSprite(_isBonusGame ? (isDown ? _bonusDown : _bonusUp) : (isDown ? _down : _up));
    _caption->SetLocalPosition({0, isDown ? -way : 0, 0});
}

}
