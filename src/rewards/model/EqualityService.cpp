#include "rewards/model/EqualityService.hpp"

#include "balance/EqualityContainer.hpp"

namespace Rewards {

SharedReward EqualityService::Swap(MainRewardType currency, std::int64_t count, Kingdom kingdom) const {
    const auto& rates = TableOf<Balance::EqualityContainer>(*_globalBalanceService);
    const Balance::EqualityData& row = rates.Get(currency);
    if (row.ToRewardType == currency)
        throw std::invalid_argument("Balance.Equality changes the event's currency into itself");
    std::int64_t worth = row.ToValue;
    if (kingdom == Kingdom::Players && row.ToRewardType == MainRewardType::Money)
        _biomeMultiplierService->MultiplyGameRewards(worth);
    if (auto reward = _rewardTypeExtensions->CreateReward(row.ToRewardType, std::to_string(count * worth)))
        return reward;
    throw std::invalid_argument("Balance.Equality changes " + engine::NameOf(currency) + " into nothing");
}

}
