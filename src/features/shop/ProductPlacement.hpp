#pragma once

#include "engine/reflection/Describe.hpp"

namespace Features::Shop {

// Where a product is sold, which decides how a restored purchase is made good. A feature adds its own place
// by Foundation::AddOwnName.
enum class ProductPlacement {
    None = 0,
    AutoBattle_MiniShop = 2,
    Plinko_MiniShop = 3,
    BuildMeta_MiniShop = 4,
    BlackJack_MiniShop = 5,
    Offer_OnePlusTwo = 6,
    Offer_PickOne = 7,
    Offer_Pillar = 8,
    Offer_Snake = 9,
    Offer_Pack = 10,
    Shop_Sections = 11,
    Shop_Offers = 12
};
BOOST_DESCRIBE_ENUM(ProductPlacement, None, AutoBattle_MiniShop, Plinko_MiniShop, BuildMeta_MiniShop,
                    BlackJack_MiniShop, Offer_OnePlusTwo, Offer_PickOne, Offer_Pillar, Offer_Snake,
                    Offer_Pack, Shop_Sections, Shop_Offers)

}
