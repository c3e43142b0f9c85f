#include "features/shop/purchases/ProductSellers.hpp"

#include <map>

namespace Features::Shop {

namespace {

auto& Sellers() {
    static std::map<ProductPlacement, ProductSellers::RewardOf> sellers;
    return sellers;
}

}

void ProductSellers::Add(ProductPlacement placement, RewardOf rewardOf) {
    Sellers().insert_or_assign(placement, std::move(rewardOf));
}

const ProductSellers::RewardOf* ProductSellers::Find(ProductPlacement placement) {
    const auto seller = Sellers().find(placement);
    return seller == Sellers().end() ? nullptr : &seller->second;
}

}
