#pragma once

#include "boot/IAnalyticService.hpp"
#include "features/shop/ShopTables.hpp"
#include "features/shop/currencies/CurrencyForProductPanelPresenter.hpp"
#include "rewards/model/RewardBase.hpp"
#include "rewards/wallet/Wallet.hpp"

namespace Features::Shop {

// For a player whose energy is used up, and only until some comes back.
class BlackJackEnergyForProductPanelPresenter final : public CurrencyForProductPanelPresenter {
public:
    BlackJackEnergyForProductPanelPresenter()
        : CurrencyForProductPanelPresenter(CustomProductRewardsByBiomeContainer::BlackJackEnergy, "Energy") {}
    engine::Task<> Initialize() override {
        _subscriptions += _wallet->Energy.Balance.OnValueChanged([this](std::int64_t) { Withdraw(); });
        return CurrencyForProductPanelPresenter::Initialize();
    }

private:
    Rewards::SharedReward RewardOf(std::int64_t amount) const override {
        return std::make_shared<Rewards::EnergyReward>(amount);
    }

    engine::Inject<Rewards::Wallet> _wallet;
};

}
