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
    // As the store writes it; empty when it doesn't know the product.
    virtual std::string GetPrice(const std::string& productId) const = 0;
    // The address of a picture that a table names, or of a blank one in its place.
    virtual std::string PictureOf(const std::string& address) const = 0;
    // What a button shows: the store's price, or else the table's.
    std::string PriceOf(const std::string& productId) const {
        if (std::string price = GetPrice(productId); !price.empty())
            return price;
        const ShopProductsData* product = GetProduct(productId);
        return product ? product->Price : "";
    }
};

}
