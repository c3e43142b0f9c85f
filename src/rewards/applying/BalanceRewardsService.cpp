#include "rewards/applying/BalanceRewardsService.hpp"

#include "rewards/RewardTables.hpp"

namespace Rewards {

RewardsList BalanceRewardsService::GetFullBiomeUpgradeReward() {
    const int kingdom = _biomeService->GetCurrentKingdomLevel();
    const auto* row = TableOf<BuildMetaFinalDataContainer>(*_globalBalanceService).Get(kingdom);
    if (!row)
        throw std::out_of_range("No reward is set for completing kingdom " + std::to_string(kingdom));
    RewardsList rewards;
    if (!row->Energy.empty())
        rewards.push_back(_rewardTypeExtensions->CreateReward(MainRewardType::Energy, row->Energy));
    if (!row->Money.empty())
        rewards.push_back(_rewardTypeExtensions->CreateReward(MainRewardType::Money, row->Money));
    return rewards;
}

}
