#pragma once

#include "features/shop/LastPurchase.hpp"

namespace Features::Shop {

// How often a product of a small shop was bought.
struct ProductAmountedSaveData {
    std::string ProductId;
    int PurchaseAmount = 0;
    Shop::LastPurchase LastPurchase;
};
BOOST_DESCRIBE_STRUCT(ProductAmountedSaveData, (), (ProductId, PurchaseAmount, LastPurchase))

}
