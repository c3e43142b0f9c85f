#pragma once

#include "balance/IGlobalBalanceService.hpp"
#include "engine/scopes/Inject.hpp"
#include "rewards/model/IEqualityService.hpp"
#include "rewards/model/RewardTypeExtensions.hpp"

namespace Rewards {

class EqualityService final : public engine::Object, public IEqualityService {
public:
    SharedReward Swap(const EventReward& eventReward) override;

private:
    engine::Inject<Balance::IGlobalBalanceService> _globalBalanceService;
    engine::Inject<RewardTypeExtensions> _rewardTypeExtensions;
};

}
