#include "features/shop/ShopBalanceService.hpp"

#include "balance/BundleRewardsContainer.hpp"
#include "features/shop/ShopBalanceContainer.hpp"
#include "foundation/math/MathExtensions.hpp"

namespace Features::Shop {

using namespace Rewards;

namespace {

constexpr const char* offerBundles = "Shop.RewardBundles";

void ScaleMoney(const SharedReward& reward, float coefficient) {
    if (auto* money = dynamic_cast<MoneyReward*>(reward.get()))
        money->MoneyRewardAmount = Foundation::MathExtensions::RoundLongToTwoSignificantDigits(
            std::int64_t(float(money->MoneyRewardAmount) * coefficient));
}

}

void ShopBalanceService::LoadGoogleSheets() {
    _defaults = &Balance::TableOf<ShopBalanceContainer>(*_globalBalanceService);
    _bundles = &Balance::TableOf<Balance::BundleRewardsContainer>(*_globalBalanceService, offerBundles);
}

SharedReward ShopBalanceService::GetShopOfferReward(const ShopOffersData& offer) {
    auto bundle = _bundleRewardsService->CreateReward(offer.BundleId, *_bundles);
    _biomeMultiplierService->MultiplyShopRewards(*bundle);
    for (const SharedReward& reward : bundle->Rewards)
        ScaleMoney(reward, offer.ScaleCoefficent);
    return bundle;
}

SharedReward ShopBalanceService::GetShopSectionProduct(const ShopSectionsData& product) {
    SharedReward reward = _defaults->Get(product.RewardType, *_rewardTypeExtensions);
    _biomeMultiplierService->MultiplyShopRewards(reward);
    if (auto* energy = dynamic_cast<EnergyReward*>(reward.get()))
        energy->Count = std::int64_t(float(energy->Count) * product.ScaleCoefficent);
    else
        ScaleMoney(reward, product.ScaleCoefficent);
    return reward;
}

}
