#include "rewards/applying/BalanceRewardsService.hpp"

#include "logging/Log.hpp"

namespace Rewards {

const BuildMetaFinalRewardData* BalanceRewardsService::RowOfKingdom() const {
    const auto& table = TableOf<BuildMetaFinalDataContainer>(*_globalBalanceService);
    const int kingdom = _biomeService->GetCurrentKingdomLevel();
    if (const auto* row = table.Get(kingdom))
        return row;
    Log::Rewards::Error("No reward is set for completing kingdom {}, it pays as the last one that has a row",
                        kingdom);
    return table.Rows().empty() ? nullptr : &table.Rows().back();
}

RewardsList BalanceRewardsService::GetFullBiomeUpgradeReward() {
    const auto* row = RowOfKingdom();
    if (!row)
        return {};
    RewardsList rewards;
    if (!row->Energy.empty())
        rewards.push_back(_rewardTypeExtensions->CreateReward(MainRewardType::Energy, row->Energy));
    if (!row->Money.empty())
        rewards.push_back(_rewardTypeExtensions->CreateReward(MainRewardType::Money, row->Money));
    return rewards;
}

}
