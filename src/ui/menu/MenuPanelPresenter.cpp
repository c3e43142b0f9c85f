#include "ui/menu/MenuPanelPresenter.hpp"

#include "features/collections/ICollectableGameContentEntity.hpp"

namespace Ui {

using namespace engine;
using Boot::GlobalState;
using Global::PanelName;

Task<> MenuPanelPresenter::Initialize() {
    Button& profile = *Panel()->ProfileChangeButton;
    profile.SetInteractable(_panelStorage->Exist(PanelName::PlayerProfileChangerPanel));
    _profileClick = profile.Clicked.Subscribe([this] { OnPlayerProfileButtonClick(); });
    SpawnButtons();
    return {};
}

void MenuPanelPresenter::SpawnButtons() {
    _buttons.clear();
    for (const MenuPanelButtonType type : _menuPanelService->GetAvailableButtons()) {
        if (!NeedToSpawnButton(type))
            continue;
        const auto actor = _menuPanelService->Spawn(type, *Panel()->ButtonsRoot);
        const Ref<Button> button = actor->ResolveMonoComponent<Button>();
        _subscriptions += button->Clicked.Subscribe([this, type] { ProcessButtonInput(type); });
        _buttons[type] = button;
    }
}

Button& MenuPanelPresenter::KeepOnly(MenuPanelButtonType type) const {
    Button& kept = GetButton(type);
    Panel()->CloseButton->SetActive(false);
    for (Button* button : Panel()->Holder().GetAllInChildren<Button>())
        button->SetInteractable(button == &kept);
    return kept;
}

bool MenuPanelPresenter::NeedToSpawnButton(MenuPanelButtonType type) const {
    using enum MenuPanelButtonType;
    switch (type) {
    case DailyRewardsCalendar:
        return _kingdomAdvancementContentOpener->IsContentOpened(
            Features::Progression::KingdomAdvancementCardType::Daily_tasks);
    case Collectable:
        return CanOpenCollectable();
    case Shop:
        return _gameConfigProvider->GameConfigData().ShopEnable;
    default:
        return true;
    }
}

bool MenuPanelPresenter::CanOpenCollectable() const {
    const auto* events = _globalEventsGameContentService.Find();
    if (!events)
        return false;
    const auto collection = events->GetEntity<Features::Collections::ICollectableGameContentEntity>();
    return collection && collection->CanOpenCollectable();
}

Task<> MenuPanelPresenter::ProcessButtonInput(MenuPanelButtonType type) {
    using enum MenuPanelButtonType;
    switch (type) {
    case BotsNews:
        return OpenAfterMenu(PanelName::BotsNewsPanel);
    case DailyRewardsCalendar:
        return OpenOverMenu(PanelName::RewardCalendarPanel);
    case Map:
        return OpenMap();
    case Build:
        OpenBuild();
        return {};
    case Settings:
        return OpenAfterMenu(PanelName::SettingsPanel);
    case Collectable:
        return OpenOverMenu(PanelName::CollectablePanel);
    case Shop:
        return OpenOverMenu(PanelName::ShopPanel);
    case Statistic:
        _analyticService->OpenStatisticPanel();
        return OpenAfterMenu(PanelName::PlayerStatisticPanel);
    }
    return HidePanel(); // a feature's own button leads on by itself
}

Task<> MenuPanelPresenter::OpenAfterMenu(PanelName panelName) {
    co_await HidePanel();
    co_await _singlePanelScenarioService->OpenPanel(panelName);
}

Task<> MenuPanelPresenter::OpenOverMenu(PanelName panelName) {
    HidePanel();
    return _singlePanelScenarioService->OpenPanel(panelName);
}

Task<> MenuPanelPresenter::OpenMap() {
    HidePanel();
    co_await _loadingScreen->FastShow();
    _panelService->HidePanelForce(PanelName::MenuPanel);
    _gameStateMachine->EnterState(GlobalState::LoadObserveMetaState);
}

void MenuPanelPresenter::OpenBuild() {
    HidePanel();
    _gameStateMachine->EnterState(GlobalState::LoadBuildMetaState);
}

void MenuPanelPresenter::OnPlayerProfileButtonClick() {
    _profileClick.End();
    OpenPlayerProfileChangerPanelAsync();
}

Task<> MenuPanelPresenter::OpenPlayerProfileChangerPanelAsync() {
    co_await _singlePanelScenarioService->OpenPanel(PanelName::PlayerProfileChangerPanel);
    HidePanel();
}

Task<> MenuPanelPresenter::HidePanel() {
    _subscriptions.Clear();
    _profileClick.End();
    return _panelService->HidePanelWithAnimation(PanelName::MenuPanel);
}

}
