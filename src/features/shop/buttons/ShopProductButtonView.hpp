#pragma once

#include "engine/drawing/Text.hpp"
#include "engine/ui/Button.hpp"
#include "features/shop/buttons/ShopButtonAnimationMonoComponent.hpp"
#include "features/shop/buttons/ShopButtonState.hpp"
#include "presentation/sounds/ISoundsService.hpp"

namespace Features::Shop {

// Makes the button known to templates.
void AddShopButtons();

// The buy button of an offer: with a price or free, open, locked or taken.
class ShopProductButtonView final : public engine::Component {
public:
    const engine::Ref<engine::Button>& Button() const { return _button; }
    ShopButtonState CurrentState() const { return _currentState; }

    // These end when a lock that was there has sprung open.
    engine::Task<> SetPriceState() { return Open(ShopButtonState::Price); }
    engine::Task<> SetFreeState() { return Open(ShopButtonState::Free); }
    void SetPriceLockedState() { Show(ShopButtonState::PriceLocked); }
    void SetFreeLockedState() { Show(ShopButtonState::FreeLocked); }
    void SetClaimedState();
    // Before the state: without any price the button is locked. An unknown one leaves the last.
    void SetPrice(std::string price);

    void OnEnabled() override;
    void OnDisabled() override { _taps = {}; }

private:
    engine::Task<> Open(ShopButtonState state);
    void Show(ShopButtonState state);
    void AnswerTap();

    engine::Ref<engine::Button> _button;
    engine::Ref<ShopButtonAnimationMonoComponent> _animation;
    engine::Ref<engine::Text> _priceText, _freeText;
    engine::Ref<engine::SceneObject> _lockIconRoot, _mainRoot, _claimedRoot;
    // Green says: tap me now.
    engine::Ref<engine::Image> _background;
    engine::SpriteHandle _openSprite, _lockedSprite;
    ShopButtonState _currentState = ShopButtonState::NotInitialize;
    engine::Subscription _taps;
    engine::Inject<Presentation::ISoundsService> _soundsService;

    BOOST_DESCRIBE_CLASS(ShopProductButtonView, (), (), (),
                         (_button, _animation, _priceText, _freeText, _lockIconRoot, _mainRoot, _claimedRoot,
                          _background, _openSprite, _lockedSprite))
};

}
