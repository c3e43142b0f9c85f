#pragma once

#include "engine/drawing/Text.hpp"
#include "features/offers/OfferPanel.hpp"
#include "features/offers/packs/OfferPackAnimationMonoComponent.hpp"
#include "features/shop/buttons/ShopProductButtonView.hpp"

namespace Features::Offers {

// One bundle with one price. The starter pack has it too.
class OfferPackPanel final : public OfferPanel {
public:
    engine::Ref<engine::SceneObject> RewardRoot, AvailableRoot;
    engine::Ref<Shop::ShopProductButtonView> Button;
    engine::Ref<engine::Text> AvailableText;
    engine::Ref<OfferPackAnimationMonoComponent> Animation;

private:
    BOOST_DESCRIBE_CLASS(OfferPackPanel, (OfferPanel),
                         (RewardRoot, AvailableRoot, Button, AvailableText, Animation), (), ())
};

}
