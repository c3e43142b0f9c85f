#pragma once

#include "engine/drawing/Text.hpp"
#include "engine/ui/Button.hpp"
#include "ui/hud/DateTimeCounterViewTextMonoComponent.hpp"

namespace Features::Shop {

// A top offer: its picture, what is inside, one price, and the time that is left.
class ShopOfferView final : public engine::Component {
public:
    const engine::Ref<engine::Button>& BuyButton() const { return _buyButton; }
    engine::SceneObject& RewardsRoot() const { return *_rewardsRoot; }

    void Initialize(engine::SpriteHandle background, std::string price);
    void Follow(Foundation::DateTimeCounter& counter);
    // How many are left, and whether that is any.
    void ShowAvailable(std::string text, bool isAvailable);
    // In place of the one before.
    void OnBuy(std::function<void()> buy) { _buy = _buyButton->Clicked.Subscribe(std::move(buy)); }

private:
    engine::Ref<engine::Button> _buyButton;
    engine::Ref<Ui::DateTimeCounterViewTextMonoComponent> _dateTimeCounterView, _noActiveDateTimeCounterView;
    engine::Ref<engine::SceneObject> _rewardsRoot, _activeRoot, _noActiveRoot;
    engine::Ref<engine::Text> _availableText, _priceText;
    engine::Ref<engine::Image> _background;
    engine::Subscription _buy;

    BOOST_DESCRIBE_CLASS(ShopOfferView, (), (), (),
                         (_buyButton, _dateTimeCounterView, _noActiveDateTimeCounterView, _rewardsRoot,
                          _activeRoot, _noActiveRoot, _availableText, _priceText, _background))
};

}
