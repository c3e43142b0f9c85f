#include "features/shop/ShopTables.hpp"

#include "balance/BundleRewardsContainer.hpp"
#include "features/shop/ShopProductsContainer.hpp"

namespace Features::Shop {

using Balance::BalanceTables;

void AddShopTables() {
    BalanceTables::Add<Balance::BundleRewardsContainer>("Shop.RewardBundles");
    BalanceTables::AddAll<ShopProductsContainer, ShopSectionsContainer, ShopOffersContainer>();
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
