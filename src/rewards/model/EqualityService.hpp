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
        return eventReward.PaidCoins > 0
                   ? std::make_shared<MoneyReward>(eventReward.PaidCoins)
                   : Swap(MainRewardType::EventCurrency, eventReward.Count, Kingdom::Players);
    }
    SharedReward Swap(const HunterLeagueReward& points) override {
        return Swap(MainRewardType::HunterLeaguePoint, points.Count, Kingdom::Players);
    }
    SharedReward SwapInTable(const EventReward& eventReward) override {
        return Swap(MainRewardType::EventCurrency, eventReward.Count, Kingdom::First);
    }

private:
    enum class Kingdom { First, Players };

    SharedReward Swap(MainRewardType currency, std::int64_t count, Kingdom kingdom) const;

    engine::Inject<Balance::IGlobalBalanceService> _globalBalanceService;
    engine::Inject<RewardTypeExtensions> _rewardTypeExtensions;
    engine::Inject<IBiomeMultiplierService> _biomeMultiplierService;
};

}
