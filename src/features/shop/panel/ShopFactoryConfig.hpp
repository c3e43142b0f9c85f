#pragma once

#include "engine/templates/Templates.hpp"

namespace Features::Shop {

struct ShopFactoryConfig {
    static constexpr const char* FileName = "shop/ShopFactoryConfig";

    engine::TemplateHandle BlackJackPanelButton;
    engine::TemplateHandle ShopOfferViewTemplate;
    // The rewards in a top offer.
    engine::TemplateHandle MoneyRewardOffer, EnergyRewardOffer, ChestRewardOffer, BoosterRewardOffer;
    engine::TemplateHandle CircleOfferView;
    engine::TemplateHandle CategoryProduct;
    engine::TemplateHandle MoneyProduct, EnergyProduct;
    // Holds three cards.
    engine::TemplateHandle ProductLine;
};
BOOST_DESCRIBE_STRUCT(ShopFactoryConfig, (),
                      (BlackJackPanelButton, ShopOfferViewTemplate, MoneyRewardOffer, EnergyRewardOffer,
                       ChestRewardOffer, BoosterRewardOffer, CircleOfferView, CategoryProduct, MoneyProduct,
                       EnergyProduct, ProductLine))

}
