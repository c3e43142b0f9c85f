#pragma once

#include "balance/TableContainer.hpp"

namespace Features::Shop {

struct ShopProductsData {
    std::string ID;
    std::string Price; // shown until the store's own text is known
};
BOOST_DESCRIBE_STRUCT(ShopProductsData, (), (ID, Price))

class ShopProductsContainer final : public Balance::TableContainer<ShopProductsData> {
public:
    static constexpr const char* TableName = "Shop.ShopProducts";

    using TableContainer::TableContainer;
    const ShopProductsData* Get(const std::string& id) const { return FindLastBy(&ShopProductsData::ID, id); }
};

// The number in a price text, such as "$1,299.99". The last separator marks the decimals.
float PriceIn(std::string_view text);

}
