#include "features/shop/ShopDataService.hpp"

#include "features/shop/ShopTables.hpp"

namespace Features::Shop {

using Balance::TableOf;

const ShopProductsData* ShopDataService::GetProduct(const std::string& id) const {
    return TableOf<ShopProductsContainer>(*_globalBalanceService).Get(id);
}

const std::vector<ShopProductsData>& ShopDataService::GetAllProducts() const {
    return TableOf<ShopProductsContainer>(*_globalBalanceService).Get();
}

const std::vector<ShopOffersData>& ShopDataService::GetOffers() const {
    return TableOf<ShopOffersContainer>(*_globalBalanceService).Get();
}

const engine::OrderedMap<std::string, std::vector<ShopSectionsData>>& ShopDataService::GetSections() const {
    return TableOf<ShopSectionsContainer>(*_globalBalanceService).Get();
}

}
