#include "features/eventbar/EventBarRewardsService.hpp"

namespace Features::EventBar {

using namespace engine;

Task<> EventBarRewardsService::Initialize(float multiplier) {
    _multiplier = multiplier;
    if (Index() >= Ladder().size())
        _eventBarService->Claim(_eventBarService->EventProgressCounter(), 0);
    BuildRewards();
    return _eventBarService->Save();
}

void EventBarRewardsService::BuildRewards() {
    _currentReward = Build(Ladder()[Index()]);
    _finalReward = Build(Ladder().back());
}

// A step without points would be reached for ever.
int EventBarRewardsService::PointsFor(const EventBarRewardsData& step) const {
    return std::max(1, int(float(step.PointsRequired) * _multiplier));
}

EventBarReward EventBarRewardsService::Build(const EventBarRewardsData& step) const {
    EventBarReward reward{{}, PointsFor(step)};
    AddReward(reward.Rewards, step.MainRewardType, step.MainRewardCount);
    AddReward(reward.Rewards, step.BonusRewardType, step.BonusRewardCount);
    return reward;
}

void EventBarRewardsService::AddReward(Rewards::RewardsList& rewards, Rewards::MainRewardType type,
                                       const std::string& count) const {
    if (const auto reward = _rewardTypeExtensions->CreateReward(type, count)) {
        _biomeMultiplierService->MultiplyGameRewards(reward);
        rewards.push_back(reward);
    }
}

bool EventBarRewardsService::CanGetReward() const {
    return _eventBarService->EventProgressCounter() >= _currentReward.PointsRequired;
}

bool EventBarRewardsService::CanGetNextReward() const {
    const std::size_t next = Index() + 1;
    return next < Ladder().size() && _eventBarService->EventProgressCounter() >=
                                         _currentReward.PointsRequired + PointsFor(Ladder()[next]);
}

Rewards::RewardsList EventBarRewardsService::Claim() {
    const Rewards::RewardsList rewards = _currentReward.Rewards;
    auto reason = Foundation::MetaDataCreator::Create("Event Bar", "");
    reason.CallId = _eventBarService->ClaimId();
    _giveoutRewardsService->AddReward(rewards, reason);
    IncrementIndex();
    return rewards;
}

Task<> EventBarRewardsService::IncrementIndex() {
    const std::size_t next = (Index() + 1) % Ladder().size();
    const Task<> save = _eventBarService->Claim(_currentReward.PointsRequired, int(next));
    _currentReward = Build(Ladder()[next]);
    if (next == 0)
        _analyticService->EventBarReset();
    return save;
}

Task<> EventBarRewardsService::ResetIndex() {
    _eventBarService->SetRewardIndex(0);
    const Task<> save = _eventBarService->ResetHearthPoints();
    _currentReward = Build(Ladder().front());
    return save;
}

}
