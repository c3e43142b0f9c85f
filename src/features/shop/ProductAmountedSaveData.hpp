#pragma once

#include "engine/reflection/Describe.hpp"

#include <string>

namespace Features::Shop {

// How often a product of a small shop was bought.
struct ProductAmountedSaveData {
    std::string ProductId;
    int PurchaseAmount = 0;
};
BOOST_DESCRIBE_STRUCT(ProductAmountedSaveData, (), (ProductId, PurchaseAmount))

}
