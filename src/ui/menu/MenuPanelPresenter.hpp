#pragma once

#include "balance/IGameConfigProvider.hpp"
#include "boot/IAnalyticService.hpp"
#include "boot/IGameStateMachine.hpp"
#include "features/globalevents/IGlobalEventsGameContentService.hpp"
#include "features/progression/IKingdomAdvancementContentOpener.hpp"
#include "ui/IMenuPanelService.hpp"
#include "ui/covers/ILoadingScreen.hpp"
#include "ui/menu/MenuPanel.hpp"
#include "ui/panels/IPanelService.hpp"
#include "ui/panels/IPanelStorage.hpp"
#include "ui/panels/PanelPresenter.hpp"
#include "ui/scenarios/ISinglePanelScenarioService.hpp"

namespace Ui {

// Fills the menu anew at each opening, and leads from a tapped button to its feature.
class MenuPanelPresenter final : public PanelPresenter<MenuPanel> {
public:
    engine::Task<> Initialize() override;
    // Raises std::out_of_range for a button that the menu doesn't show.
    engine::Button& GetButton(MenuPanelButtonType type) const { return *_buttons.at(type); }
    // For a lesson: nothing else of the menu takes taps.
    engine::Button& KeepOnly(MenuPanelButtonType type) const;

private:
    void SpawnButtons();
    bool NeedToSpawnButton(MenuPanelButtonType type) const;
    bool CanOpenCollectable() const;

    engine::Task<> ProcessButtonInput(MenuPanelButtonType type);
    engine::Task<> OpenAfterMenu(Global::PanelName panelName);
    // While the menu still slides out.
    engine::Task<> OpenOverMenu(Global::PanelName panelName);
    engine::Task<> OpenMap();
    void OpenBuild();
    void OnPlayerProfileButtonClick();
    engine::Task<> OpenPlayerProfileChangerPanelAsync();
    // From this moment on the menu takes no taps.
    engine::Task<> HidePanel();

    engine::Inject<IPanelService> _panelService;
    engine::Inject<IPanelStorage> _panelStorage;
    engine::Inject<ISinglePanelScenarioService> _singlePanelScenarioService;
    engine::Inject<ILoadingScreen> _loadingScreen;
    engine::Inject<Boot::IGameStateMachine> _gameStateMachine;
    engine::Inject<Features::Progression::IKingdomAdvancementContentOpener> _kingdomAdvancementContentOpener;
    engine::Inject<Features::GlobalEvents::IGlobalEventsGameContentService> _globalEventsGameContentService;
    engine::Inject<IMenuPanelService> _menuPanelService;
    engine::Inject<Boot::IAnalyticService> _analyticService;
    engine::Inject<Balance::IGameConfigProvider> _gameConfigProvider;

    std::map<MenuPanelButtonType, engine::Ref<engine::Button>> _buttons;
    engine::Subscription _profileClick;
};

}
