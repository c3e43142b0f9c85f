#include "features/plinko/board/PlinkoTargetViewMonoComponent.hpp"

#include "engine/ui/Fades.hpp"
#include "engine/ui/LastTap.hpp"

namespace Features::Plinko {

using namespace engine;

void PlinkoTargetViewMonoComponent::OnStarted() {
    _taps = _clicksHandler->PointerDown.Subscribe([this] { Tap(); });
}

Task<> PlinkoTargetViewMonoComponent::Tap() {
    if (co_await LastTap::Current().Wait([this] { return _isReady; }))
        Tapped.Raise();
}

void PlinkoTargetViewMonoComponent::SetReady(bool isReady, bool isLit) {
    _isReady = isReady;
    _tapArea->SetEnabled(isReady);
    FadeTo(*_disableButtonView, isLit ? 0 : 1, isLit ? 0.1 : 0.2).SetEase(Ease::InSine);
    FadeTo(*_ball, isLit ? 1 : 0.45f, 0.2);
    if (!isReady || !isLit)
        _idleEffectParticle->Stop();
}

void PlinkoTargetViewMonoComponent::SetReadySoon() {
    SetReady(false, true);
    _tapArea->SetEnabled(true);
}

void PlinkoTargetViewMonoComponent::PlayIdleParticle(float delay) {
    _idleEffectParticle->Settings().StartDelay = delay;
    _idleEffectParticle->Play();
}

void PlinkoTargetViewMonoComponent::RunBallAnimation() {
    _startingEffectParticle->Play();
    PlaySign();
}

void PlinkoTargetViewMonoComponent::PlaySign() {
    _signTween.Kill();
    Sequence light;
    light.Append(FadeTo(*_litSign, 1, 0.1));
    light.AppendInterval(0.8);
    light.Append(FadeTo(*_litSign, 0, 0.4));
    light.LinkTo(*this);
    _signTween = light;
}

}
