#include "features/eventbar/EventPointsBar.hpp"

#include "engine/base/AtEnd.hpp"
#include "engine/tasks/Pace.hpp"
#include "engine/tasks/Together.hpp"
#include "engine/ui/Fades.hpp"
#include "features/handevents/EventBarReward.hpp"
#include "rewards/views/IsAnyOf.hpp"
#include "rewards/views/RewardViewMonoComponent.hpp"

#include <algorithm>
#include <fmt/format.h>

namespace Features::EventBar {

using namespace engine;

void EventPointsBarCounterUIMonoComponent::Init() {
    _bar = Ui::FillBarHorizontal(_fillBar);
    _bar.Initialize();
    _light = Ui::ProgressBarLightEffect(_lightFillBar);
    _light.Initialize(0.6f);
    UpdateForce();
}

void EventPointsBarCounterUIMonoComponent::ShowPoints() {
    const int needed = _eventBarRewardsService->CurrentReward().PointsRequired;
    _text->SetText(
        fmt::format("{0}/{1}", std::clamp(_eventBarService->EventProgressCounter(), 0, needed), needed));
}

Task<> EventPointsBarCounterUIMonoComponent::UpdateView(int to, int max, float duration) {
    ShowPoints();
    if (duration > 0)
        _light.PlayEffect(duration);
    return _bar.SetBarSizeFromNormalized(std::clamp(float(to) / float(max), 0.0f, 1.0f), duration);
}

Task<> EventPointsBarCounterUIMonoComponent::UpdateView(float duration) {
    return UpdateView(_eventBarService->EventProgressCounter(),
                      _eventBarRewardsService->CurrentReward().PointsRequired, duration);
}

Task<> EventPointsBarCounterUIMonoComponent::UpdateForce() { return UpdateView(0); }

void EventPointsBarRewardsMonoComponent::Init(const Rewards::RewardsList& rewards) {
    SceneObject& row = _rewardsCommonRoot->Holder();
    for (const auto& shown : std::vector(row.Children().begin(), row.Children().end()))
        shown->Destroy();
    _progressBarRewardRoots.clear();
    for (const Rewards::SharedReward& reward : rewards) {
        if (!_progressBarRewardRoots.empty())
            _progressBarRewardRoots.emplace_back(_plus.Instantiate(row).GetTransform());
        auto& view = _rewardView.Instantiate<Rewards::RewardViewMonoComponent>(row);
        view.Initialize(reward);
        if (!Rewards::IsAnyOf<Rewards::BoosterReward, Rewards::ChestReward>(reward)) // each has its own
            view.SetIcon(reward);
        _progressBarRewardRoots.emplace_back(view.GetTransform());
    }
}

Task<> EventPointsBarRewardsMonoComponent::PlayCompleteEffect(CancellationToken token) {
    if (Pace::Current().IsInstant())
        co_return;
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

void EventPointsBarUIMonoComponent::Initialize() {
    GetInChildren<EventPointsBarRewardsMonoComponent>()->Init(
        _eventBarRewardsService->CurrentReward().Rewards);
    GetInChildren<EventPointsBarCounterUIMonoComponent>()->Init();
}

}
