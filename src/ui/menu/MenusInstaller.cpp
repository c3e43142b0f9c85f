#include "ui/menu/MenusInstaller.hpp"

#include "engine/templates/ComponentTypes.hpp"
#include "ui/menu/GameContentButtonsSortingMonoComponent.hpp"
#include "ui/menu/MenuPanelAnimationComponent.hpp"
#include "ui/menu/MenuPanelPresenter.hpp"
#include "ui/menu/MenuPanelService.hpp"
#include "ui/panels/PanelPresenterTypes.hpp"
#include "ui/settings/SettingsPanelPresenter.hpp"

namespace Ui {

using Global::PanelName;

void InstallMenus(engine::Scope& scope) { scope.Bind<MenuPanelService, IMenuPanelService>(); }

void AddMenuPanels() {
    engine::ComponentTypes::Add<GameContentButtonsSortingMonoComponent, MenuPanelAnimationComponent>();
    PanelPresenterTypes::Add<MenuPanelPresenter>(PanelName::MenuPanel);
    PanelPresenterTypes::Add<SettingsPanelPresenter>(PanelName::SettingsPanel);
}

}
