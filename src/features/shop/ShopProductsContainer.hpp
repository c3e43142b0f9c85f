#pragma once

#include "balance/TableContainer.hpp"
#include "features/shop/ProductPlacement.hpp"

namespace Features::Shop {

struct ShopProductsData {
    std::string ID;
    std::string Price; // shown until the store's own text is known
    ProductPlacement Placement{};
};
BOOST_DESCRIBE_STRUCT(ShopProductsData, (), (ID, Price, Placement))

class ShopProductsContainer final : public Balance::TableContainer<ShopProductsData> {
public:
    static constexpr const char* TableName = "Shop.ShopProducts";
    static constexpr bool MayBeEmpty = false;

    explicit ShopProductsContainer(std::vector<ShopProductsData> rows)
        : TableContainer(LastOfEach(&ShopProductsData::ID, std::move(rows))) {}
    const std::vector<ShopProductsData>& Get() const { return Rows(); }
    const ShopProductsData* Get(const std::string& id) const { return FindBy(&ShopProductsData::ID, id); }
};

}
