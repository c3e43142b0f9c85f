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

private:
    const ShopBalanceContainer* _defaults = nullptr;
    const Balance::BundleRewardsContainer* _bundles = nullptr;
    engine::Inject<Balance::IGlobalBalanceService> _globalBalanceService;
    engine::Inject<IBundleRewardsService> _bundleRewardsService;
    engine::Inject<Rewards::IBiomeMultiplierService> _biomeMultiplierService;
    engine::Inject<Rewards::RewardTypeExtensions> _rewardTypeExtensions;
};

}
