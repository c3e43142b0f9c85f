#include "features/blackjack/views/score/BlackJackScoreBarRewardsMonoComponent.hpp"

#include "engine/animation/Motions.hpp"

namespace Features::BlackJack {

using namespace engine;

namespace {

// The mark would tell the value before it has been counted.
constexpr double countSeconds = 0.2;

}

void BlackJackScoreBarRewardsMonoComponent::OnStarted() {
    LabelRewardViews();
    _subscriptions +=
        _scoreCounter->Balance().OnValueChanged([this](const int& score) { OnScoreChanged(score); });
    _subscriptions += _nextDeckStorage->OnDeckMultiplierChanged().Subscribe([this] { LabelRewardViews(); });
    OnScoreChanged(_scoreCounter->Balance().Value());
}

void BlackJackScoreBarRewardsMonoComponent::OnDisabled() {
    for (const auto& view : _rewardViews) {
        if (!view)
            continue; // it went before the bar
        Tweens::KillOf(*view->ScalableRoot);
        view->ScalableRoot->SetLocalScale(Vector3::One());
    }
}

void BlackJackScoreBarRewardsMonoComponent::LabelRewardViews() {
    for (const auto& view : _rewardViews)
        if (_rewardsService->GetScoreReward(view->Counter))
            view->Init(std::to_string(view->Counter));
}

void BlackJackScoreBarRewardsMonoComponent::OnScoreChanged(int score) {
    if (score == 0 || score > _fillBar->MaxBarValue())
        return;
    _activeRewardView = nullptr;
    for (const auto& view : _rewardViews)
        if (view->Counter <= score)
            _activeRewardView = view;
    if (_activeRewardView)
        ScaleTo(*_activeRewardView->ScalableRoot, 1.3f, 0.2).SetEase(Ease::OutBack).SetDelay(countSeconds);
}

void BlackJackScoreBarRewardsMonoComponent::ResetRewardViews() {
    for (const auto& view : _rewardViews) {
        Tweens::KillOf(*view->ScalableRoot);
        ScaleTo(*view->ScalableRoot, 1, 0.15);
    }
}

}
