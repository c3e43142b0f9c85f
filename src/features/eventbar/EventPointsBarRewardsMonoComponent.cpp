#include "features/eventbar/EventPointsBarRewardsMonoComponent.hpp"

#include "engine/tasks/Pace.hpp"
#include "engine/tasks/Together.hpp"
#include "engine/ui/Fades.hpp"
#include "features/hints/RewardWithHint.hpp"
#include "rewards/views/RewardViewMonoComponent.hpp"

namespace Features::EventBar {

using namespace engine;

void EventPointsBarRewardsMonoComponent::Init(const Rewards::RewardsList& rewards) {
    SceneObject& row = _rewardsCommonRoot->Holder();
    for (const auto& shown : std::vector(row.Children().begin(), row.Children().end()))
        shown->Destroy();
    _progressBarRewardRoots.clear();
    for (const Rewards::SharedReward& reward : rewards) {
        if (!_progressBarRewardRoots.empty())
            _progressBarRewardRoots.emplace_back(_plus.Instantiate(row).GetTransform());
        auto& view = _rewardView.Instantiate<Rewards::RewardViewMonoComponent>(row);
        Hints::ShowRewardWithHint(view, reward);
        _progressBarRewardRoots.emplace_back(view.GetTransform());
    }
}

Task<> EventPointsBarRewardsMonoComponent::PlayCompleteEffect(CancellationToken token) {
    if (Pace::Current().IsInstant())
        co_return;
    Sequence pulse;
    pulse.Append(ScaleTo(GetTransform(), 1.01f, 0.1).SetEase(Ease::OutSine))
        .Append(ScaleTo(GetTransform(), 1, 0.16).SetEase(Ease::InOutSine))
        .LinkTo(Holder());
    std::vector<Task<>> jumps;
    for (const auto& part : _progressBarRewardRoots) {
        if (const auto flash = _effectsService->GetEffect(Presentation::EffectName::CompleteFlashEffect)) {
            flash->GetTransform().SetPosition(part->Position());
            flash->Play();
        }
        jumps.push_back(Jump(*part, token));
    }
    co_await WhenAll(std::move(jumps));
}

Task<> EventPointsBarRewardsMonoComponent::Jump(Transform& part, CancellationToken token) {
    Sequence jump;
    jump.Append(ScaleTo(part, {0.93f, 1.25f, 1}, 0.11).SetEase(Ease::OutSine))
        .Append(ScaleTo(part, {1.18f, 1.02f, 1}, 0.1).SetEase(Ease::InOutSine))
        .Append(ScaleTo(part, {1.05f, 1.13f, 1}, 0.09).SetEase(Ease::InOutSine))
        .Append(ScaleTo(part, 1.09f, 0.08).SetEase(Ease::InOutSine))
        .LinkTo(part.Holder());
    return jump.Wait(std::move(token));
}

Task<> EventPointsBarRewardsMonoComponent::PlayRewardClose(CancellationToken token) {
    for (const auto& part : _progressBarRewardRoots)
        ScaleTo(*part, 0.5f, 0.1).SetFrom(Vector3::One()).SetEase(Ease::InSine);
    return FadeTo(*_rewardsCommonRoot, 0, 0.05).SetDelay(0.05).Wait(std::move(token));
}

Task<> EventPointsBarRewardsMonoComponent::PlayRewardOpen(CancellationToken token) {
    for (const auto& part : _progressBarRewardRoots)
        ScaleTo(*part, 1, 0.15).SetFrom({}).SetEase(Ease::OutBack);
    FadeTo(*_rewardsCommonRoot, 1, 0.075);
    return Pause(0.15, std::move(token));
}

}
