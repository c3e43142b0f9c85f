#pragma once

#include "foundation/scene/Actor.hpp"
#include "ui/hud/WalletView.hpp"
#include "ui/panels/PanelBase.hpp"

namespace Ui {

// The bar above most screens: menu, crowns, shields and coins.
class CommonPanel final : public PanelBase {
public:
    engine::Ref<Foundation::Actor> MenuButton, LevelView, ShieldsView;
    engine::Ref<Ui::WalletView> WalletView;

private:
    BOOST_DESCRIBE_CLASS(CommonPanel, (), (MenuButton, LevelView, ShieldsView, WalletView), (), ())
};

// Makes the counters known to templates, and the common bar to the panel service.
void AddHud();

}
