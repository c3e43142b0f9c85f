#include "features/blackjack/views/deck/BlackJackDeckPumpMonoComponent.hpp"

#include "engine/ui/Fades.hpp"

namespace Features::BlackJack {

using namespace engine;

namespace {

constexpr float maxShadowAlpha = 0.25f, minShadowAlpha = 0.2f;

// Scale, height and place across together.
struct Pose {
    float Scale, Y;
    std::optional<float> X;
};

void Join(Sequence& sequence, Transform& part, const Pose& pose, double seconds, Ease ease, double at = 0) {
    sequence.Insert(at, ScaleTo(part, pose.Scale, seconds).SetEase(ease))
        .Insert(at, MoveLocalYTo(part, pose.Y, seconds).SetEase(ease));
    if (pose.X)
        sequence.Insert(at, MoveLocalXTo(part, *pose.X, seconds).SetEase(ease));
}

}

void BlackJackDeckPumpMonoComponent::OnStarted() {
    _shadowRenderer->SetColor(Color::Black().WithAlpha(minShadowAlpha));
    _deckBodyDefaultScale = _deckBodyTransform->LocalScale().x;
    _subscriptions += _deckClickController->PointerDown().Subscribe([this] { OnDeckPressDown(); });
    _subscriptions += _deckClickController->PointerUp().Subscribe([this] { OnDeckPressUp(); });
    _subscriptions += _autoRollService->AutoRollEnabled().OnValueChanged([this](const bool& isOn) {
        if (isOn)
            PumpDeckDown(TakenPress);
        else
            PumpDeckUp();
    });
}

void BlackJackDeckPumpMonoComponent::OnDestroyed() {
    _pumpSeq.Kill();
    _autoRollPumpSeq.Kill();
    _subscriptions.Clear();
}

void BlackJackDeckPumpMonoComponent::OnDeckPressDown() {
    PumpDeckDown(_deckClickController->IsCanBePressed() ? TakenPress : RefusedPress);
}

void BlackJackDeckPumpMonoComponent::OnDeckPressUp() {
    if (!_autoRollService->AutoRollEnabled().Value())
        PumpDeckUp();
}

void BlackJackDeckPumpMonoComponent::PumpDeckDown(const Press& press) {
    if (std::exchange(_isButtonMovingDown, true))
        return;
    _autoRollPumpSeq.Kill();
    _pumpSeq.Kill();
    _pumpSeq = Sequence();
    Join(_pumpSeq, *_deckPumpTransform, {press.Scale, press.BodyY, std::nullopt}, press.Seconds, DefaultEase);
    Join(_pumpSeq, *_shadowTransform, {press.Scale, press.Shadow.y, press.Shadow.x}, press.Seconds,
         DefaultEase);
    if (press.DarkensShadow)
        _pumpSeq.Insert(0, FadeTo(*_shadowRenderer, maxShadowAlpha, press.Seconds).SetEase(Ease::OutSine));
    _pumpSeq
        .OnComplete([this] {
            _isButtonMovingDown = false;
            if (_isButtonWaitingMoveUp && !_autoRollService->AutoRollEnabled().Value())
                PumpDeckUp();
        })
        .SetId("Deck pump down")
        .LinkTo(_deckPumpTransform->Holder());
}

void BlackJackDeckPumpMonoComponent::PumpDeckUp() {
    _isButtonWaitingMoveUp = true;
    if (_isButtonMovingDown)
        return;
    _isButtonWaitingMoveUp = false;
    _pumpSeq.Kill();
    _pumpSeq = Sequence();
    Join(_pumpSeq, *_deckPumpTransform, {1, 0, 0}, 0.1, Ease::InOutSine);
    Join(_pumpSeq, *_shadowTransform, {1, 0, 0}, 0.1, Ease::InOutSine);
    _pumpSeq.Insert(0, FadeTo(*_shadowRenderer, minShadowAlpha, 0.1).SetEase(Ease::OutSine))
        .SetId("Deck pump down")
        .LinkTo(_deckPumpTransform->Holder());
}

void BlackJackDeckPumpMonoComponent::AutoRollPumpDeck(int pumpNum) {
    const bool isFirst = pumpNum == 0;
    _autoRollPumpSeq.Kill();
    _autoRollPumpSeq = Sequence();
    Sequence& pump = _autoRollPumpSeq;
    Join(pump, *_autoRollDeckPumpTransform, {isFirst ? 1.014f : 1.01f, 0.01f, -0.01f}, 0.1, Ease::OutSine);
    Join(pump, *_autoRollShadowTransform, {1.01f, 0.03f, 0.02f}, 0.1, Ease::OutSine);
    Join(pump, *_deckBodyTransform, {isFirst ? 1 : 1.02f, isFirst ? 0.04f : 0.02f, std::nullopt}, 0.1,
         Ease::OutSine);
    Join(pump, *_autoRollDeckPumpTransform, {1, 0, 0}, 0.15, Ease::InOutSine, 0.1);
    Join(pump, *_autoRollShadowTransform, {1, 0, 0}, 0.15, Ease::InOutSine, 0.1);
    Join(pump, *_deckBodyTransform, {_deckBodyDefaultScale, 0, std::nullopt}, 0.1, Ease::OutSine, 0.1);
    pump.SetId("AutoRoll deck pump").LinkTo(_autoRollDeckPumpTransform->Holder());
}

}
