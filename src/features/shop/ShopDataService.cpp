#include "features/shop/ShopDataService.hpp"

#include "engine/drawing/Sprites.hpp"
#include "features/shop/ShopTables.hpp"
#include "logging/Log.hpp"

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

std::string ShopDataService::PictureOf(const std::string& address) const {
    if (engine::Sprites::Exists(address))
        return address;
    Log::Shop::Error("There is no picture {}, its place stays blank", address);
    return "ui/blank";
}

}
