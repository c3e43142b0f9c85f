#include "features/minislot/panel/MiniSlotSpinButtonViewMonoComponent.hpp"

namespace Features::MiniSlot {

using namespace engine;

void MiniSlotSpinButtonViewMonoComponent::ChangeViewSpinButton(bool isAutoSpin, bool isBonusGame) {
    _isAutoSpin = isAutoSpin;
    _isBonusGame = isBonusGame;
    _autoSpinText->SetText(isAutoSpin ? "TAP TO STOP" : "HOLD FOR AUTO");
    SetDown(false);
}

void MiniSlotSpinButtonViewMonoComponent::SetReady(bool isReady, bool isPaid) {
    _isReady = isReady;
    _isPaid = isPaid;
    SetDown(false);
}

void MiniSlotSpinButtonViewMonoComponent::SetDown(bool isDown) {
    constexpr float way = 14; // that the button's face moves
    constexpr Color dark{0.75f, 0.75f, 0.75f, 1};
    isDown |= _isAutoSpin || !_isReady;
    const Color light = _isAutoSpin || _isReady ? Color::White() : dark;
    const bool isGrey = _isReady && !_isPaid;
    const Color& outline = isGrey ? _greyOutline : _isBonusGame ? _bonusOutline : _outline;
    for (Text* text : {_spinText.Get(), _autoSpinText.Get()}) {
        text->SetColor(light);
        text->SetOutlineColor(outline);
        text->SetShadowColor(outline);
    }
    _spinButtonImage->SetColor(light);
    _spinButtonImage->GetMaterial().EffectAmount = isGrey ? 1 : 0;
    _spinButtonImage->SetSprite(_isBonusGame ? (isDown ? _bonusDown : _bonusUp) : (isDown ? _down : _up));
    _caption->SetLocalPosition({0, isDown ? -way : 0, 0});
}

}
