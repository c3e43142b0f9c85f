#pragma once

#include "engine/reflection/Describe.hpp"
#include "features/shop/ProductPlacement.hpp"

#include <string>

namespace Features::Shop {

// Something that can be bought for money.
struct ShopProductsData {
    // The store's own name for it.
    std::string ID;
    // Shown until the store tells its price.
    std::string Price;
    ProductPlacement Placement{};
};
BOOST_DESCRIBE_STRUCT(ShopProductsData, (), (ID, Price, Placement))

}
