#include "features/shop/ShopBalanceService.hpp"

#include "balance/BundleRewardsContainer.hpp"
#include "balance/PriceText.hpp"
#include "features/shop/ShopBalanceContainer.hpp"
#include "features/shop/ShopProductsContainer.hpp"
#include "features/shop/ShopTables.hpp"
#include "foundation/math/MathExtensions.hpp"
#include "foundation/tables/ParseExtension.hpp"

#include <cmath>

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

SharedReward ShopBalanceService::GetMiniShopProduct(const MiniShopData& product) {
    SharedReward reward = _rewardTypeExtensions->CreateReward(product.RewardType, product.RewardValue);
    const bool isBalls = product.RewardType == MainRewardType::EventCurrency;
    if (!reward || (!isBalls && product.RewardType != MainRewardType::FoldCurrency))
        return reward;
    const std::int64_t count = Foundation::ParseExtension::TryParseToLong(product.RewardValue);
    const std::int64_t coins = CoinsForThePriceOf(product.ProductId);
    if (isBalls)
        return std::make_shared<EventReward>(count, coins);
    return std::make_shared<FoldReward>(count, coins);
}

float ShopBalanceService::PriceOf(const std::string& productId) const {
    const auto* product = Balance::TableOf<ShopProductsContainer>(*_globalBalanceService).Get(productId);
    return product ? Balance::PriceIn(product->Price) : 0;
}

std::int64_t ShopBalanceService::CoinsForThePriceOf(const std::string& productId) {
    const float price = PriceOf(productId);
    const auto distance = [&](const ShopSectionsData& card) {
        return std::abs(PriceOf(card.ProductId) - price);
    };
    const ShopSectionsData* nearest = nullptr;
    for (const auto& [title, cards] : Balance::TableOf<ShopSectionsContainer>(*_globalBalanceService).Get())
        for (const ShopSectionsData& card : cards)
            if (card.RewardType == MainRewardType::Money && PriceOf(card.ProductId) > 0 &&
                (!nearest || distance(card) < distance(*nearest)))
                nearest = &card;
    if (!nearest)
        return 0;
    const SharedReward coins = GetShopSectionProduct(*nearest);
    ScaleMoney(coins, price / PriceOf(nearest->ProductId));
    return coins->Value();
}

}
