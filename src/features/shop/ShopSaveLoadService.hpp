#pragma once

#include "features/shop/IShopSaveLoadService.hpp"
#include "features/shop/ProductAmountedSaveData.hpp"
#include "foundation/values/Moment.hpp"

namespace Features::Shop {

// One period of a top offer. Its "ProductId" is the offer's own id.
struct ShopOfferSaveData : ProductAmountedSaveData {
    Foundation::Moment StartDateTime;
    Foundation::Moment EndDateTime;
};
BOOST_DESCRIBE_STRUCT(ShopOfferSaveData, (ProductAmountedSaveData), (StartDateTime, EndDateTime))

struct ShopSaveData {
    std::optional<std::vector<ShopOfferSaveData>> OffersData;
    // Stored as null; nothing is kept here yet.
    std::optional<std::vector<ProductAmountedSaveData>> EnergyShopData;
    std::optional<std::vector<ProductAmountedSaveData>> MoneyShopData;
};
BOOST_DESCRIBE_STRUCT(ShopSaveData, (), (OffersData, EnergyShopData, MoneyShopData))

class ShopSaveLoadService final : public SaveSystem::SaveLoadServiceBase<ShopSaveData>,
                                  public IShopSaveLoadService {
public:
    ShopSaveLoadService() : SaveLoadServiceBase("Shop", "MainShop") {}
};

}
