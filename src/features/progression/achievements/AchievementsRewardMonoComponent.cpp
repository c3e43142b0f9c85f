#include "features/progression/achievements/AchievementsRewardMonoComponent.hpp"

#include "engine/animation/Motions.hpp"
#include "engine/tasks/Pace.hpp"
#include "engine/ui/Button.hpp"
#include "engine/ui/Fades.hpp"
#include "features/hints/RewardWithHint.hpp"

namespace Features::Progression {

using namespace engine;

void AchievementsRewardMonoComponent::Show(const AchievementProgressRewardModel& reward) {
    Hints::ShowRewardWithHint(*_reward, reward.Reward);
    _score->SetText(std::to_string(reward.Score));
    SetClaimed(reward.IsReceived);
}

void AchievementsRewardMonoComponent::SetClaimed(bool isClaimed) {
    _checkMark->SetActive(isClaimed);
    _reachedPlate->SetActive(isClaimed);
    _mainRootCanvas->Alpha = isClaimed && !_finalChestRoot ? 0.5f : 1.0f;
}

Task<> AchievementsRewardMonoComponent::Play(CancellationToken token) {
    _soundsService->PlayAudio(Presentation::SoundsGroupName::Achievements,
                              Presentation::AudioClipName::AchievementProgressBarRewardCollect,
                              Presentation::SoundType::Sound);
    co_await Flash(token);
    if (_finalChestRoot)
        co_await Leap(token);
    else
        SetClaimed(true);
}

Task<> AchievementsRewardMonoComponent::Flash(CancellationToken token) {
    if (const auto effect = _effectsService->GetEffect(Presentation::EffectName::CompleteFlashEffect)) {
        effect->Holder().SetParent(Holder());
        effect->GetTransform().SetPosition(_reward->GetTransform().Position());
        effect->Play();
    }
    Sequence pump;
    pump.Append(ScaleTo(_reward->GetTransform(), {0.93f, 1.25f, 1}, 0.13).SetEase(Ease::OutSine))
        .Append(ScaleTo(_reward->GetTransform(), {1.18f, 1.02f, 1}, 0.15).SetEase(Ease::InOutSine))
        .Append(ScaleTo(_reward->GetTransform(), 1, 0.16).SetEase(Ease::InOutSine))
        .LinkTo(Holder());
    co_await pump.Wait(token);
}

Task<> AchievementsRewardMonoComponent::Leap(CancellationToken token) {
    Transform& chest = _reward->GetTransform();
    chest.Holder().SetParent(_finalChestRoot->Holder());
    _finalDarkScreen->BlocksRaycasts = true;
    FadeTo(*_finalDarkScreen, 1, 0.18);
    FadeTo(*_finalShadow, 1, 0.1).SetDelay(0.24);
    Sequence leap;
    leap.Append(JumpTo(chest, _finalChestRoot->Position(), 260, 1, 0.34))
        .Join(ScaleTo(chest, 3, 0.3).SetEase(Ease::InSine))
        .Append(ScaleTo(chest, {3.4f, 2.6f, 1}, 0.08))
        .Append(ScaleTo(chest, 3, 0.2).SetEase(Ease::OutBack))
        .LinkTo(Holder());
    co_await leap.Wait(token);
    _finalDarkScreen->Get<Button>()->SetInteractable(true); // from now on a tap anywhere closes the panel
    if (const auto effect = _effectsService->GetEffect(Presentation::EffectName::ConfettiCircle)) {
        effect->Holder().SetParent(_finalChestRoot->Holder());
        effect->GetTransform().SetLocalPosition({});
        effect->Play();
    }
    co_await Pause(1, token);
}

}
