#pragma once

#include "engine/drawing/Text.hpp"
#include "engine/particles/ParticleSystem.hpp"
#include "engine/ui/Button.hpp"

namespace Features::Shop {

// What a card says of its product.
struct ShopProductCard {
    engine::SpriteHandle Icon;
    std::string Count;
    std::string Price;
    bool IsPopular = false;
    bool IsBestOffer = false;
    std::string AdditionalText = {};
};

// A product on the shelves of the shop and of the small shops.
class ShopProductCardView final : public engine::Component {
public:
    const engine::Ref<engine::Button>& Button() const { return _button; }
    void Initialize(ShopProductCard card);

private:
    void PlayFlagAnimation();

    engine::Ref<engine::Button> _button;
    engine::Ref<engine::Image> _icon, _background;
    engine::Ref<engine::Text> _countText, _priceText, _additionalText;
    engine::Ref<engine::SceneObject> _popularRoot, _bestOfferRoot, _additionalRoot;
    engine::Ref<engine::ParticleSystem> _stars;
    engine::SpriteHandle _flaggedBackground;

    BOOST_DESCRIBE_CLASS(ShopProductCardView, (), (), (),
                         (_button, _icon, _background, _countText, _priceText, _additionalText, _popularRoot,
                          _bestOfferRoot, _additionalRoot, _stars, _flaggedBackground))
};

}
