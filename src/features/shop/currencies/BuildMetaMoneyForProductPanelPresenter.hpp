#pragma once

#include "boot/IAnalyticService.hpp"
#include "features/shop/ShopTables.hpp"
#include "features/shop/currencies/CurrencyForProductPanelPresenter.hpp"
#include "rewards/model/RewardBase.hpp"

namespace Features::Shop {

class BuildMetaMoneyForProductPanelPresenter final : public CurrencyForProductPanelPresenter {
public:
    BuildMetaMoneyForProductPanelPresenter()
        : CurrencyForProductPanelPresenter(CustomProductRewardsByBiomeContainer::BuildMetaMoney, "Money") {}

private:
    Rewards::SharedReward RewardOf(std::int64_t amount) const override {
        return std::make_shared<Rewards::MoneyReward>(amount);
    }
};

}
