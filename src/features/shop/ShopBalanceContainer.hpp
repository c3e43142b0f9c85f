#pragma once

#include "balance/TableContainer.hpp"
#include "rewards/model/RewardTypeExtensions.hpp"

namespace Features::Shop {

// What a card of the main shop brings before its own factor.
struct ShopBalanceData {
    std::string Energy;
    std::string Money;
};
BOOST_DESCRIBE_STRUCT(ShopBalanceData, (), (Energy, Money))

class ShopBalanceContainer final : public Balance::TableContainer<ShopBalanceData> {
public:
    static constexpr const char* TableName = "Shop.Balance_Default";
    using TableContainer::TableContainer;
    // None in an empty table.
    const ShopBalanceData* Get() const { return Rows().empty() ? nullptr : &Rows().front(); }
    // As the factory makes it, for energy or money.
    Rewards::SharedReward Get(Rewards::MainRewardType rewardType,
                              const Rewards::RewardTypeExtensions& factory) const {
        using enum Rewards::MainRewardType;
        const ShopBalanceData* row = Get();
        const std::string_view amount = !row                   ? std::string_view()
                                        : rewardType == Energy ? row->Energy
                                        : rewardType == Money  ? row->Money
                                                               : std::string_view();
        return factory.CreateReward(rewardType, amount);
    }
};

}
