#pragma once

#include "boot/IAnalyticService.hpp"
#include "features/eventbar/EventBarReward.hpp"
#include "features/eventbar/EventBarService.hpp"
#include "features/eventbar/EventBarWarmupEntity.hpp"
#include "rewards/giveout/IGiveoutRewardsService.hpp"
#include "rewards/model/IBiomeMultiplierService.hpp"
#include "rewards/model/RewardTypeExtensions.hpp"

namespace Features::EventBar {

class EventBarRewardsService final : public engine::Object, public IEventBarRewardsService {
public:
    bool CanGetReward() const override;
    // The current step's reward waits in the saved queue before the step counts as claimed.
    Rewards::RewardsList Claim();
    bool CanGetNextReward() const override;
    engine::Task<> IncrementIndex() override;
    engine::Task<> ResetIndex() override;
    // Whose step the ladder has lost since it was saved begins a new round, without his points: they would
    // pay again what he has had.
    engine::Task<> Initialize(float multiplier) override;
    // For the kingdom that the player is in by now.
    void BuildRewards();
    const EventBarReward& FinalReward() const override { return _finalReward; }
    const EventBarReward& CurrentReward() const override { return _currentReward; }

private:
    const std::vector<EventBarRewardsData>& Ladder() const { return _warmup->EventBarRewards(); }
    std::size_t Index() const { return std::size_t(_eventBarService->EventProgressRewardIndex()); }
    int PointsFor(const EventBarRewardsData& step) const;
    EventBarReward Build(const EventBarRewardsData& step) const;
    void AddReward(Rewards::RewardsList& rewards, Rewards::MainRewardType type,
                   const std::string& count) const;

    float _multiplier = 1;
    EventBarReward _currentReward, _finalReward;
    engine::Inject<EventBarWarmupEntity> _warmup;
    engine::Inject<EventBarService> _eventBarService;
    engine::Inject<Boot::IAnalyticService> _analyticService;
    engine::Inject<Rewards::IGiveoutRewardsService> _giveoutRewardsService;
    engine::Inject<Rewards::IBiomeMultiplierService> _biomeMultiplierService;
    engine::Inject<Rewards::RewardTypeExtensions> _rewardTypeExtensions;
};

}
