#pragma once

#include "engine/base/OrderedMap.hpp"
#include "features/shop/ShopOffersData.hpp"
#include "features/shop/ShopProductsContainer.hpp"
#include "features/shop/ShopSectionsData.hpp"

#include <string>
#include <vector>

namespace Features::Shop {

// Reads what the shop sells.
class IShopDataService {
public:
    virtual ~IShopDataService() = default;
    // None when there is no such product.
    virtual const ShopProductsData* GetProduct(const std::string& id) const = 0;
    virtual const std::vector<ShopOffersData>& GetOffers() const = 0;
    virtual const engine::OrderedMap<std::string, std::vector<ShopSectionsData>>& GetSections() const = 0;
    virtual const std::vector<ShopProductsData>& GetAllProducts() const = 0;
    virtual std::string GetPrice(const std::string& productId) const = 0;
};

}
