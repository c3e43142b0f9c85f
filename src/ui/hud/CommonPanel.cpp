/*
 * Registers the HUD in two places: its component types, so that templates can name them, and the
 * presenter of the common bar under its panel name.
 */
#include "ui/hud/CommonPanel.hpp"

#include "engine/templates/ComponentTypes.hpp"
#include "ui/hud/CommonPanelPresenter.hpp"
#include "ui/hud/CrownsCounterMonoComponent.hpp"
#include "ui/hud/DateTimeCounterViewTextMonoComponent.hpp"
#include "ui/hud/EnergyView.hpp"
#include "ui/hud/LuckyCountViewDebugMonoComponent.hpp"
#include "ui/hud/MultiplierFromDeckLevelAnimationMonoComponent.hpp"
#include "ui/hud/MultiplierFromDeckLevelViewMonoComponent.hpp"
#include "ui/panels/PanelPresenterTypes.hpp"

namespace Ui {

void AddHud() {
    // Foundation::Actor is listed as well because the bar's menu button, level view and shields
    // view are references to it.
    engine::ComponentTypes::Add<CrownsCounterMonoComponent, DateTimeCounterViewTextMonoComponent, EnergyView,
                                Foundation::Actor, LuckyCountViewDebugMonoComponent,
                                MultiplierFromDeckLevelAnimationMonoComponent,
                                MultiplierFromDeckLevelViewMonoComponent, WalletView>();
    PanelPresenterTypes::Add<CommonPanelPresenter>(Global::PanelName::CommonPanel);
}

}
