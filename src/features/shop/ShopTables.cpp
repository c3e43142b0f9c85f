#include "features/shop/ShopTables.hpp"

#include "balance/BundleRewardsContainer.hpp"
#include "features/shop/ShopProductsContainer.hpp"

namespace Features::Shop {

using Balance::BalanceTables;

namespace {

constexpr const char* bundleTables[]{"Shop.RewardBundles", "OfferStarterPack.Bundles", "OfferPacks.Bundles",
                                     "OfferSnake.Reward",  "OfferPillar.Reward",       "OfferPickOne.Reward",
                                     "Offer1+2.Reward"};

}

void AddShopTables() {
    for (const char* name : bundleTables)
        BalanceTables::Add<Balance::BundleRewardsContainer>(name);
    BalanceTables::AddAll<ShopProductsContainer, ShopSectionsContainer, ShopOffersContainer>();
    for (const char* name :
         {MiniShopContainer::AutoBattle, MiniShopContainer::Plinko, MiniShopContainer::MiniSlot})
        BalanceTables::Add<MiniShopContainer>(name);
    for (const char* name : {CustomProductRewardsByBiomeContainer::BlackJackEnergy,
                             CustomProductRewardsByBiomeContainer::BuildMetaMoney})
        BalanceTables::Add<CustomProductRewardsByBiomeContainer>(name);
}

ShopSectionsContainer::ShopSectionsContainer(std::vector<ShopSectionsData> rows)
    : TableContainer(std::move(rows)) {
    for (const ShopSectionsData& row : Rows())
        _sections[row.ID].push_back(row);
}

const std::string* CustomProductRewardsByBiomeContainer::GetProductId() const {
    const auto row = std::ranges::find_if(
        Rows(), [](const CustomProductRewardsByBiomeData& each) { return !each.ProductId.empty(); });
    return row == Rows().end() ? nullptr : &row->ProductId;
}

}
