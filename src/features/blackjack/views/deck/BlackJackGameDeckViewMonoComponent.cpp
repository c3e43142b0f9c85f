#include "features/blackjack/views/deck/BlackJackGameDeckViewMonoComponent.hpp"

namespace Features::BlackJack {

using namespace engine;

void BlackJackGameDeckViewMonoComponent::OnAutoRollChanged(bool isOn) {
    if (!_kingdomAdvancementContentOpener->IsContentOpened(
            Progression::KingdomAdvancementCardType::Auto_play)) {
        _autoView->SetActive(false);
        _holdForAutoView->SetActive(false);
        return;
    }
    _holdForAutoView->SetActive(!isOn);
    _standardDeckTitle->SetActive(!isOn);
    _autoView->SetActive(isOn);
    _autoRollDeckTitle->SetActive(isOn);
    if (isOn && !_isAutoRollWasEnabled)
        CelebrateStart();
    _isAutoRollWasEnabled = isOn;
}

void BlackJackGameDeckViewMonoComponent::CelebrateStart() {
    _autoRollRotateAnimation->Play();
    for (const auto& particles : _autoRollActivateParticles)
        particles->Play();
}

}
