#pragma once

#include "balance/IGlobalBalanceService.hpp"
#include "engine/scopes/Inject.hpp"
#include "rewards/model/IBiomeMultiplierService.hpp"
#include "rewards/model/IEqualityService.hpp"
#include "rewards/model/RewardTypeExtensions.hpp"

namespace Rewards {

class EqualityService final : public engine::Object, public IEqualityService {
public:
    SharedReward Swap(const EventReward& eventReward) override {
        return Swap(MainRewardType::EventCurrency, eventReward);
    }
    SharedReward Swap(const FoldReward& foldReward) override {
        return Swap(MainRewardType::FoldCurrency, foldReward);
    }
    SharedReward Swap(const HunterLeagueReward& points) override {
        return Swap(MainRewardType::HunterLeaguePoint, points.Count, Kingdom::Players);
    }
    SharedReward SwapInTable(const EventReward& eventReward) override {
        return Swap(MainRewardType::EventCurrency, eventReward.Count, Kingdom::First);
    }

private:
    enum class Kingdom { First, Players };

    template <class Reward>
    SharedReward Swap(MainRewardType currency, const Reward& reward) const {
        return reward.PaidCoins > 0 ? std::make_shared<MoneyReward>(reward.PaidCoins)
                                    : Swap(currency, reward.Count, Kingdom::Players);
    }
    SharedReward Swap(MainRewardType currency, std::int64_t count, Kingdom kingdom) const;

    engine::Inject<Balance::IGlobalBalanceService> _globalBalanceService;
    engine::Inject<RewardTypeExtensions> _rewardTypeExtensions;
    engine::Inject<IBiomeMultiplierService> _biomeMultiplierService;
};

}
