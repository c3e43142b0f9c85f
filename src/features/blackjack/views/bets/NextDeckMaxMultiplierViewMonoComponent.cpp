#include "features/blackjack/views/bets/NextDeckMaxMultiplierViewMonoComponent.hpp"

#include "engine/animation/Motions.hpp"

namespace Features::BlackJack {

using namespace engine;

void NextDeckMaxMultiplierViewMonoComponent::OnCreated() {
    SetAlpha(0);
    _maxBet->Holder().SetActive(false);
}

Task<> NextDeckMaxMultiplierViewMonoComponent::Show() {
    if (std::exchange(_isActive, true))
        co_return;
    _maxBet->Holder().SetActive(true);
    _effect->Play();
    co_await FadeTo(1, 0.1);
}

Task<> NextDeckMaxMultiplierViewMonoComponent::Hide() {
    if (!std::exchange(_isActive, false))
        co_return;
    co_await FadeTo(0, 0.05);
    if (!_isActive)
        _maxBet->Holder().SetActive(false);
}

void NextDeckMaxMultiplierViewMonoComponent::SetAlpha(float alpha) {
    _maxBet->SetAlpha(alpha);
    _maxBetText->SetAlpha(alpha);
}

Tween NextDeckMaxMultiplierViewMonoComponent::FadeTo(float alpha, double seconds) {
    _fade.Kill();
    return _fade = Change<float>([this] { return _maxBet->Alpha(); },
                                 [this](const float& value) { SetAlpha(value); }, alpha, seconds)
                       .LinkTo(Holder());
}

}
