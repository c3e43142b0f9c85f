#include "rewards/items/RewardItemChestAnimationsMonoComponentPoints.hpp"

#include "engine/animation/Motions.hpp"
#include "engine/tasks/Pace.hpp"
#include "foundation/text/TextToLettersConverter.hpp"

namespace Rewards {

using namespace engine;
using Presentation::AudioClipName;
using Presentation::SoundsGroupName;

void RewardItemChestAnimationsMonoComponentPoints::SetText(int count) {
    _count->SetText(Foundation::TextToLettersConverter::FormatWithSpace(count));
}

void RewardItemChestAnimationsMonoComponentPoints::Init() {
    RewardItemChestAnimationsMonoComponent::Init();
    const auto& bursts = _resourceParticle->Settings().Bursts;
    _pumpCounter = bursts.empty() ? 0 : bursts.front().Cycles;
}

void RewardItemChestAnimationsMonoComponentPoints::PlayResourceIconAnimation() {
    const Vector3 scale = _resourceIconScaleRoot->LocalScale();
    ScaleTo(*_resourceIconScaleRoot, scale, 0.5).SetFrom(Vector3::All(0.15f)).SetEase(_scaleRootCurve);
    MoveAnchoredYTo(GetRect(), -40, 0.8).SetRelative().SetEase(Ease::OutSine);
    PlaySpawnSound();
}

Task<> RewardItemChestAnimationsMonoComponentPoints::PlayFlyingToPanelEffects(CancellationToken token) {
    HideSparkle();
    _resourceParticle->Play();
    _finalResourceIconParticle->Play();
    const Task<> fading = FadeAround(_countHeight).Wait(token);
    const ParticleSettings& last = _finalResourceIconParticle->Settings();
    PlaySound();
    co_await Pause(last.StartDelay / last.SimulationSpeed, token);
    _rewardIcon->Holder().SetActive(false); // it flies now
    co_await Pause(last.Lifetime.Max / last.SimulationSpeed, token);
    co_await fading;
}

void RewardItemChestAnimationsMonoComponentPoints::UpdateTargetPanel() {
    if (!_effectComponent)
        return;
    PlayOncePumpButtonEffect();
    if (_pumpCounter-- == 1)
        PlayOncePumpIconEffect();
}

void RewardItemChestAnimationsMonoComponentPoints::PlayOncePumpButtonEffect() {
    _buttonPumpTween.Kill();
    Transform& button = *_effectComponent->Target().GetTransform().Parent();
    button.SetLocalScale(Vector3::One());
    _buttonPumpTween = PunchScale(button, Vector3::All(0.07f), 0.3).OnKill([place = Ref<Transform>(button)] {
        if (place)
            place->SetLocalScale(Vector3::One());
    });
}

void RewardItemChestAnimationsMonoComponentPoints::PlayOncePumpIconEffect() {
    _iconPumpSeq.Kill();
    Transform& icon = _effectComponent->Target().GetTransform();
    icon.SetLocalScale(Vector3::One());
    Sequence pump;
    pump.Append(ScaleTo(icon, {1.18f, 0.87f, 1}, 0.1).SetEase(Ease::OutSine))
        .Append(ScaleTo(icon, 1, 0.7).SetEase(Ease::OutElastic))
        .LinkTo(icon)
        .OnKill([place = Ref<Transform>(icon)] {
            if (place)
                place->SetLocalScale(Vector3::One());
        });
    _iconPumpSeq = pump;
    PlayLastSound();
}

void RewardItemChestAnimationsMonoComponentHunterLeague::PlaySpawnSound() {
    PlaySound(SoundsGroupName::MainGameplay, AudioClipName::MainGamePlayResourceCollect);
}

void RewardItemChestAnimationsMonoComponentTournamentPoints::PlaySound() {
    RewardItemChestAnimationsMonoComponent::PlaySound(SoundsGroupName::Tournament,
                                                      AudioClipName::TournamentCurrencyCollect);
}

void RewardItemChestAnimationsMonoComponentTournamentPoints::PlayLastSound() {
    RewardItemChestAnimationsMonoComponent::PlaySound(SoundsGroupName::Tournament,
                                                      AudioClipName::TournamentCurrencyCollectLast);
}

void RewardItemChestAnimationsMonoComponentTournamentPoints::PlaySpawnSound() {
    RewardItemChestAnimationsMonoComponent::PlaySound(SoundsGroupName::Tournament,
                                                      AudioClipName::TournamentCurrencySpawn);
}

}
