#include "rewards/items/RewardItemChestAnimationsMonoComponent.hpp"

#include "engine/animation/Motions.hpp"
#include "engine/tasks/FrameLoop.hpp"
#include "engine/ui/Fades.hpp"
#include "logging/Log.hpp"
#include "ui/extensions/RectTransformExtensions.hpp"

namespace Rewards {

using namespace engine;

void RewardItemChestAnimationsMonoComponent::OnDestroyed() {
    if (_particleAttractor)
        _particleAttractor->Holder().Destroy();
    if (_resourceParticle)
        _resourceParticle->Holder().Destroy();
}

void RewardItemChestAnimationsMonoComponent::Init() {
    _particleAttractor->Holder().SetParent(_canvas->UIRoot()); // its place below is counted from there
    _effectComponent = FindCounter();
    if (_effectComponent)
        Ui::RectTransformExtensions::SetScreenPositionFromWorld(
            _particleAttractor->GetRect(), _effectComponent->Target().GetTransform().Position(),
            *_cameraService->MainCamera(), *_canvas->UIRoot().Rect());
    else
        Log::Rewards::Error("{} has no counter to fly to", Holder().Name());
}

void RewardItemChestAnimationsMonoComponent::InitializeCallbackAttract() {
    _landings = _particleAttractor->Attracted.Subscribe([this] { UpdateTargetPanel(); });
}

void RewardItemChestAnimationsMonoComponent::UpdateTargetPanel() {
    if (_effectComponent)
        _effectComponent->Play();
}

Task<> RewardItemChestAnimationsMonoComponent::PlayFlyingToPanelEffects(CancellationToken token) {
    HideSparkle();
    PlaySound();
    _resourceParticle->Holder().SetParent(_canvas->UIRoot());
    _resourceParticle->Play();
    Sequence leaving = FadeAround(0);
    leaving.Insert(0, FadeTo(*_rewardIcon, 0, 0.2).SetEase(Ease::InOutSine))
        .Insert(0, ScaleTo(_rewardIcon->GetTransform(), 0.5f, 0.3).SetEase(Ease::InOutSine));
    co_await leaving.Wait(token);
    co_await While([this] { return _resourceParticle->IsPlaying(); }, token);
}

void RewardItemChestAnimationsMonoComponent::HideSparkle() {
    _permanentStarsParticle->Stop();
    ScaleTo(_permanentStarsParticle->GetTransform(), 0, _sparkleSeconds).SetEase(Ease::InOutSine);
}

Sequence RewardItemChestAnimationsMonoComponent::FadeAround(float countHeight) {
    Sequence fading;
    fading.Append(MoveAnchoredYTo(_count->GetRect(), countHeight, 0.7).SetEase(Ease::InSine))
        .Join(ScaleTo(*_raysShiningTransform, 0, 0.5).SetEase(Ease::InBack))
        .Insert(0.3, FadeTo(*_count, 0, 0.3).SetEase(Ease::InOutSine))
        .SetId("Reward flies " + Holder().Name())
        .LinkTo(*this);
    return fading;
}

}
