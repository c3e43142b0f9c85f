#pragma once

#include "engine/reflection/Describe.hpp"
#include "rewards/kinds/MainRewardType.hpp"

#include <string>

namespace Features::Shop {

// A card in one of the shop's sections.
struct ShopSectionsData {
    std::string ID;
    std::string ProductId;
    std::string LayoutType;
    Rewards::MainRewardType RewardType{};
    bool Popular = false;
    bool BestOffer = false;
    std::string IconPath;
    std::string AdditionalText; // on a sticker
    float ScaleCoefficent = 0;
};
BOOST_DESCRIBE_STRUCT(ShopSectionsData, (),
                      (ID, ProductId, LayoutType, RewardType, Popular, BestOffer, IconPath, AdditionalText,
                       ScaleCoefficent))

}
