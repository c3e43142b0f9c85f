#pragma once

#include "balance/IGlobalBalanceService.hpp"
#include "engine/scopes/Inject.hpp"
#include "features/shop/IBundleRewardsService.hpp"
#include "features/shop/IShopBalanceService.hpp"
#include "rewards/model/IBiomeMultiplierService.hpp"
#include "rewards/model/RewardTypeExtensions.hpp"

namespace Features::Shop {

class ShopBalanceContainer;

class ShopBalanceService final : public engine::Object, public IShopBalanceService {
public:
    void LoadGoogleSheets() override;
    Rewards::SharedReward GetShopOfferReward(const ShopOffersData& offer) override;
    Rewards::SharedReward GetShopSectionProduct(const ShopSectionsData& product) override;
    Rewards::SharedReward GetMiniShopProduct(const MiniShopData& product) override;

private:
    float PriceOf(const std::string& productId) const;
    // As many as the price of this product buys in the main shop; none where no coins are sold.
    std::int64_t CoinsForThePriceOf(const std::string& productId);

    const ShopBalanceContainer* _defaults = nullptr;
    const Balance::BundleRewardsContainer* _bundles = nullptr;
    engine::Inject<Balance::IGlobalBalanceService> _globalBalanceService;
    engine::Inject<IBundleRewardsService> _bundleRewardsService;
    engine::Inject<Rewards::IBiomeMultiplierService> _biomeMultiplierService;
    engine::Inject<Rewards::RewardTypeExtensions> _rewardTypeExtensions;
};

}
