#include "rewards/model/EqualityService.hpp"

#include "balance/EqualityContainer.hpp"

namespace Rewards {

SharedReward EqualityService::Swap(const EventReward& eventReward) {
    const auto& rates = TableOf<Balance::EqualityContainer>(*_globalBalanceService);
    const Balance::EqualityData& row = rates.Get(MainRewardType::EventCurrency);
    if (row.ToRewardType == MainRewardType::EventCurrency)
        throw std::invalid_argument("Balance.Equality changes the event's currency into itself");
    return _rewardTypeExtensions->CreateReward(row.ToRewardType,
                                               std::to_string(eventReward.Count * row.ToValue));
}

}
