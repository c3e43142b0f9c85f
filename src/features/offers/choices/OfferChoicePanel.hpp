#pragma once

#include "features/offers/OfferPanel.hpp"
#include "features/shop/buttons/ShopProductButtonView.hpp"

namespace Features::Offers {

// Three bundles side by side.
class OfferChoicePanel final : public OfferPanel {
public:
    std::vector<engine::Ref<engine::SceneObject>> RewardRoots;
    std::vector<engine::Ref<Shop::ShopProductButtonView>> ShopButtons;
    // None where the three can't be bought together.
    engine::Ref<Shop::ShopProductButtonView> BuyAllButton;

private:
    BOOST_DESCRIBE_CLASS(OfferChoicePanel, (OfferPanel), (RewardRoots, ShopButtons, BuyAllButton), (), ())
};

}
