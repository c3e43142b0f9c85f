/*
 * Builds the reward for a finished kingdom from the table row of the current one.
 */
#include "rewards/applying/BalanceRewardsService.hpp"

namespace Rewards {

RewardsList BalanceRewardsService::GetFullBiomeUpgradeReward() {
    const auto& row = TableOf<BuildMetaFinalDataContainer>(*_globalBalanceService)
                          .Get(_biomeService->GetCurrentKingdomLevel());
    RewardsList rewards;
    // Tests for an empty text, not for zero, so "-" still makes a reward, with the amount 0.
    if (!row.Energy.empty())
        rewards.push_back(_rewardTypeExtensions->CreateReward(MainRewardType::Energy, row.Energy));
    if (!row.Money.empty())
        rewards.push_back(_rewardTypeExtensions->CreateReward(MainRewardType::Money, row.Money));
    return rewards;
}

}
