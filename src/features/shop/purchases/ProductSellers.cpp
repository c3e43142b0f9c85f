#include "features/shop/purchases/ProductSellers.hpp"

#include <map>

namespace Features::Shop {

namespace {

auto& Sellers() {
    static std::map<ProductPlacement, ProductSellers::Seller> sellers;
    return sellers;
}

}

void ProductSellers::Add(ProductPlacement placement, RewardOf rewardOf, Record record) {
    Sellers().insert_or_assign(placement, Seller{std::move(rewardOf), std::move(record)});
}

const ProductSellers::Seller* ProductSellers::Find(ProductPlacement placement) {
    const auto seller = Sellers().find(placement);
    return seller == Sellers().end() ? nullptr : &seller->second;
}

}
