#pragma once

#include "engine/drawing/Text.hpp"
#include "engine/layout/LayoutGroup.hpp"
#include "engine/scopes/Inject.hpp"
#include "engine/ui/Button.hpp"
#include "engine/ui/Input.hpp"

namespace Features::Shop {

// The local store's own window. It lies over the game as a platform's would, and says that nothing is
// charged.
class PurchaseConfirmationView final : public engine::Component {
public:
    engine::Ref<engine::LayoutGroup> Goods;

    engine::Task<bool> Ask(std::string price);

private:
    // Who taps on at one place hasn't read the question, however long it stands there.
    engine::Task<> OfferToWhoLooksUp();

    engine::Ref<engine::Text> _price;
    engine::Ref<engine::Button> _buyButton, _cancelButton;
    engine::Inject<engine::Input> _input;
    BOOST_DESCRIBE_CLASS(PurchaseConfirmationView, (), (Goods), (), (_price, _buyButton, _cancelButton))
};

}
