#pragma once

#include "engine/drawing/Text.hpp"
#include "engine/ui/Button.hpp"
#include "ui/panels/PanelBase.hpp"

namespace Features::Shop {

// An amount, its price, and the button that buys it.
class CurrencyForProductPanel : public Ui::PanelBase {
public:
    engine::Ref<engine::Button> Button;
    engine::Ref<engine::Text> PriceText, CountText;

private:
    BOOST_DESCRIBE_CLASS(CurrencyForProductPanel, (), (Button, PriceText, CountText), (), ())
};

class BlackJackEnergyForProductPanel final : public CurrencyForProductPanel {
    BOOST_DESCRIBE_CLASS(BlackJackEnergyForProductPanel, (CurrencyForProductPanel), (), (), ())
};

class BuildMetaMoneyForProductPanel final : public CurrencyForProductPanel {
    BOOST_DESCRIBE_CLASS(BuildMetaMoneyForProductPanel, (CurrencyForProductPanel), (), (), ())
};

}
