#pragma once

#include "balance/IGlobalBalanceService.hpp"
#include "engine/scopes/Inject.hpp"
#include "features/shop/IShopDataService.hpp"
#include "publisher/IOnlineServices.hpp"

namespace Features::Shop {

class ShopDataService final : public engine::Object, public IShopDataService {
public:
    const ShopProductsData* GetProduct(const std::string& id) const override;
    const std::vector<ShopOffersData>& GetOffers() const override;
    const engine::OrderedMap<std::string, std::vector<ShopSectionsData>>& GetSections() const override;
    const std::vector<ShopProductsData>& GetAllProducts() const override;
    std::string PictureOf(const std::string& address) const override;
    std::string GetPrice(const std::string& productId) const override { return _store->Price(productId); }

private:
    engine::Inject<Balance::IGlobalBalanceService> _globalBalanceService;
    engine::Inject<Publisher::IPurchaseStore> _store;
};

}
