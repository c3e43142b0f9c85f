#include "features/blackjack/views/deck/BlackJackDeckAutoRollAnimationMonoComponent.hpp"

#include "engine/animation/Motions.hpp"

#include <algorithm>

namespace Features::BlackJack {

using namespace engine;

namespace {

constexpr Vector3 faceDown{0, 180, 0};

}

void BlackJackDeckAutoRollAnimationMonoComponent::OnStarted() {
    SetPressProgress(_autoRollService->AutoRollEnabled().Value() ? 1 : 0);
    _subscriptions += _autoRollService->AutoRollEnabled().OnValueChanged(
        [this](const bool& isOn) { OnAutoRollChanged(isOn); });
    _subscriptions += _deckClickController->PressProgress().OnValueChanged(
        [this](const float& value) { OnPressProgress(value); });
}

void BlackJackDeckAutoRollAnimationMonoComponent::OnDestroyed() {
    _resetTween.Kill();
    _activationPumpSeq.Kill();
    _subscriptions.Clear();
}

void BlackJackDeckAutoRollAnimationMonoComponent::OnPressProgress(float progress) {
    if (progress < 0) // let go early
        ResetProgress();
    else
        SetPressProgress(progress);
}

void BlackJackDeckAutoRollAnimationMonoComponent::OnAutoRollChanged(bool isOn) {
    if (isOn)
        PlayActivationPump();
    else if (_autoRollCurrentState) {
        ResetProgress();
        PlayDeactivationPump();
    }
    _autoRollCurrentState = isOn;
}

void BlackJackDeckAutoRollAnimationMonoComponent::SetPressProgress(float value) {
    _resetTween.Kill();
    SpreadCards(std::clamp(value, 0.0f, 1.0f));
}

void BlackJackDeckAutoRollAnimationMonoComponent::SpreadCards(float share) {
    _pressProgress = share;
    for (const CardAnimationSetup& card : _cardsSetup) {
        card.CardTransform->SetLocalPosition(card.Position * share);
        card.CardTransform->SetLocalAngles(faceDown + (card.RotationEuler - faceDown) * share);
    }
}

void BlackJackDeckAutoRollAnimationMonoComponent::ResetProgress() {
    _resetTween.Kill();
    _resetTween = Change<float>([this] { return _pressProgress; },
                                [this](const float& value) { SpreadCards(value); }, 0, 0.25)
                      .SetId("DeckAutoRollAnimation")
                      .LinkTo(Holder());
}

void BlackJackDeckAutoRollAnimationMonoComponent::PlayActivationPump() {
    _activationPumpSeq.Kill();
    _activationPumpSeq = Sequence();
    for (const CardAnimationSetup& card : _activationPumpSetup)
        _activationPumpSeq
            .Insert(0, MoveLocalTo(*card.CardTransform, card.Position, 0.16).SetEase(Ease::InOutSine))
            .Insert(0.16, MoveLocalTo(*card.CardTransform, {}, 0.2).SetEase(Ease::OutBack))
            .Insert(0, RotateLocalTo(*card.CardTransform, card.RotationEuler, 0.16)
                           .SetEase(Ease::InOutSine)
                           .SetLoops(2, Loop::Yoyo));
    JoinOwnPump(1.04f, 0.97f);
    _activationPumpSeq.SetId("ActivationAutoRollPump");
}

void BlackJackDeckAutoRollAnimationMonoComponent::PlayDeactivationPump() {
    _activationPumpSeq.Kill();
    _activationPumpSeq = Sequence();
    JoinOwnPump(0.98f, 1.03f);
    _activationPumpSeq.SetId("DeactivationAutoRollPump");
}

void BlackJackDeckAutoRollAnimationMonoComponent::JoinOwnPump(float first, float second) {
    _activationPumpSeq.Insert(0, ScaleTo(GetTransform(), first, 0.08).SetEase(Ease::OutSine))
        .Insert(0.08, ScaleTo(GetTransform(), second, 0.11).SetEase(Ease::InOutSine))
        .Insert(0.19, ScaleTo(GetTransform(), 1, 0.07).SetEase(Ease::InOutSine))
        .LinkTo(Holder());
}

}
