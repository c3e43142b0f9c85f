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
    static constexpr bool MayBeEmpty = false;
    using TableContainer::TableContainer;
    const ShopBalanceData& Get() const { return Rows().front(); }
    // As the factory makes it for energy or money; its fallback for a misspelt kind.
    Rewards::SharedReward Get(Rewards::MainRewardType rewardType,
                              const Rewards::RewardTypeExtensions& factory) const {
        using enum Rewards::MainRewardType;
        if (rewardType != Energy && rewardType != Money)
            return factory.DefaultExceptionReward(); // whoever has paid gets something
        return factory.CreateReward(rewardType, rewardType == Energy ? Get().Energy : Get().Money);
    }
};

}
