#pragma once

#include "balance/IGlobalBalanceService.hpp"
#include "engine/scopes/Inject.hpp"
#include "rewards/model/IEqualityService.hpp"
#include "rewards/model/RewardTypeExtensions.hpp"

namespace Rewards {

class EqualityService final : public engine::Object, public IEqualityService {
public:
    SharedReward Swap(const EventReward& eventReward) override {
        return Swap(MainRewardType::EventCurrency, eventReward.Count);
    }
    SharedReward Swap(const FoldReward& foldReward) override {
        return Swap(MainRewardType::FoldCurrency, foldReward.Count);
    }

private:
    SharedReward Swap(MainRewardType currency, std::int64_t count) const;

    engine::Inject<Balance::IGlobalBalanceService> _globalBalanceService;
    engine::Inject<RewardTypeExtensions> _rewardTypeExtensions;
};

}
