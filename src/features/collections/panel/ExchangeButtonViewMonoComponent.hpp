#pragma once

#include "engine/ui/Button.hpp"
#include "features/collections/CollectableTables.hpp"
#include "ui/hud/DateTimeCounterViewTextMonoComponent.hpp"

#include <optional>

namespace Features::Collections {

// A chest that stars can buy.
class ExchangeButtonViewMonoComponent final : public engine::Component {
public:
    void Initialize(const ExchangeCardsData& offer, bool isActive);
    // None hides the countdown.
    void ShowLock(const engine::Share<Foundation::DateTimeCounter>& countdown);
    engine::Event<>& Clicked() { return _button->Clicked; }

private:
    engine::Ref<engine::Button> _button;
    engine::Ref<engine::Image> _chestImage;
    engine::Ref<engine::SceneObject> _lockImage, _dateTimeRoot;
    engine::Ref<engine::Text> _priceText;

    BOOST_DESCRIBE_CLASS(ExchangeButtonViewMonoComponent, (), (), (),
                         (_button, _chestImage, _lockImage, _dateTimeRoot, _priceText))
};

}
