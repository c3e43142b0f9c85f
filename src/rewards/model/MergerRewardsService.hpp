#pragma once

#include "engine/base/Object.hpp"
#include "rewards/model/IMergerRewardsService.hpp"

namespace Rewards {

class MergerRewardsService final : public engine::Object, public IMergerRewardsService {
public:
    void MergeRewards(RewardBase* mainReward, const RewardBase* secondaryReward) override;
    RewardsList AddUp(const RewardsList& rewards) override;
};

}
