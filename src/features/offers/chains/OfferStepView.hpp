#pragma once

#include "engine/particles/ParticleSystem.hpp"
#include "features/shop/buttons/ShopProductButtonView.hpp"

namespace Features::Offers {

// A step of a chain: its rewards, and the button that takes it.
class OfferStepView final : public engine::Component {
public:
    engine::SceneObject& RewardsRoot() const { return *_rewardsRoot; }
    Shop::ShopProductButtonView& Button() const { return *_button; }

    void Initialize(engine::SpriteHandle background) { _background->SetSprite(std::move(background)); }
    // It can be taken now: framed in gold, shining and breathing.
    void EnableActive();
    engine::Task<> PlayReadyToClaimPump();
    engine::Task<> Show();
    engine::Task<> Hide();

private:
    engine::Ref<engine::SceneObject> _rewardsRoot, _pumpView, _outlineShine;
    engine::Ref<Shop::ShopProductButtonView> _button;
    engine::Ref<engine::Image> _background;
    engine::Ref<engine::ParticleSystem> _starsParticle;
    float _idlePump = 1.05f;

    BOOST_DESCRIBE_CLASS(OfferStepView, (), (), (),
                         (_rewardsRoot, _pumpView, _outlineShine, _button, _background, _starsParticle,
                          _idlePump))
};

}
