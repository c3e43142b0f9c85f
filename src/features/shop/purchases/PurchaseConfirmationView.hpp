#pragma once

#include "engine/drawing/Text.hpp"
#include "engine/layout/LayoutGroup.hpp"
#include "engine/ui/Button.hpp"

namespace Features::Shop {

// The local store's own window. It lies over the game as a platform's would, and says that nothing is
// charged.
class PurchaseConfirmationView final : public engine::Component {
public:
    engine::Ref<engine::LayoutGroup> Goods;

    engine::Task<bool> Ask(std::string price);

private:
    engine::Ref<engine::Text> _price;
    engine::Ref<engine::Button> _buyButton, _cancelButton;
    BOOST_DESCRIBE_CLASS(PurchaseConfirmationView, (), (Goods), (), (_price, _buyButton, _cancelButton))
};

}
