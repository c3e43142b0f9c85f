#pragma once

#include "engine/reflection/Describe.hpp"

#include <string>

namespace Features::Shop {

// A large offer at the top of the shop, for a limited time.
struct ShopOffersData {
    std::string ID;
    std::string ProductId;
    std::string IconPath;
    std::string BundleId;
    // Minutes.
    int Duration = 0;
    // Purchases in one period.
    int Amount = 0;
    float ScaleCoefficent = 0;
};
BOOST_DESCRIBE_STRUCT(ShopOffersData, (),
                      (ID, ProductId, IconPath, BundleId, Duration, Amount, ScaleCoefficent))

}
