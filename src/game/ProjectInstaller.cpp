#include "game/ProjectInstaller.hpp"

#include "backend/balance/GlobalBalanceService.hpp"
#include "boot/analytics/AnalyticService.hpp"
#include "boot/entry/DebugConsole.hpp"
#include "boot/entry/EntryPoint.hpp"
#include "boot/flow/BlackJackTapGuard.hpp"
#include "boot/flow/GameStateMachine.hpp"
#include "boot/modes/GameModesService.hpp"
#include "boot/modes/SceneLoader.hpp"
#include "boot/modes/ScenesPreloader.hpp"
#include "boot/modes/WarmUpGameModeSceneService.hpp"
#include "boot/start/StartPlan.hpp"
#include "engine/host/Display.hpp"
#include "engine/templates/ComponentTypes.hpp"
#include "foundation/values/GameSpeedProxy.hpp"
#include "game/Features.hpp"
#include "presentation/InstallPresentation.hpp"
#include "presentation/sounds/SoundsService.hpp"
#include "presentation/tutorial/TutorialService.hpp"
#include "publisher/LocalOnlineServices.hpp"
#include "publisher/LocalPublisherSdk.hpp"
#include "publisher/LocalPurchaseStore.hpp"
#include "rewards/RewardsInstaller.hpp"
#include "rewards/lucky/LuckyBag.hpp"
#include "savesystem/PlayerSaveLoadService.hpp"
#include "tools/simulator/GameSimulatorService.hpp"
#include "ui/hud/CommonPanel.hpp"
#include "ui/install/InstallUi.hpp"
#include "ui/menu/MenusInstaller.hpp"

namespace Cardkeep {

using namespace engine;

namespace {

void InstallFlow(Scope& scope) {
    scope.Bind<Boot::StartPlan>();
    scope.Bind<Boot::GameStateMachine, Boot::IGameStateMachine>(&scope);
    scope.Bind<Boot::BlackJackTapGuard, Ui::IPanelTapGuard>();
    scope.Bind<Boot::GameModesService, Boot::IGameModesService>();
    scope.Bind<Boot::SceneLoader, Boot::ISceneLoader>();
    scope.Bind<Boot::ScenesPreloader, Boot::IScenesPreloader>();
    scope.Bind<Boot::WarmUpGameModeSceneService, Boot::IWarmUpGameModeSceneService>();
    scope.Bind<Boot::AnalyticService, Boot::IAnalyticService>();
}

// What the floors below the features keep with the player.
void PlanSaves(Boot::StartPlan& start) {
    start.AddSave<SaveSystem::PlayerSaveLoadService, Presentation::TutorialService,
                  Presentation::SoundsService, BackEnd::GlobalBalanceService, Rewards::LuckyBag>();
}

void InstallPlatform(Scope& scope) {
    scope.Bind<Publisher::LocalOnlineServices, Publisher::IOnlineServices>();
    scope.Bind<Publisher::LocalPublisherSdk, Publisher::IPublisherSdk>();
    scope.Bind<Publisher::LocalPurchaseStore, Publisher::IPurchaseStore>();
    scope.Bind<Foundation::GameSpeedProxy>();
    scope.Bind<Tools::GameSimulatorService, Tools::IGameSimulator, Tools::IGameSimulatorService>();
}

}

void InstallProject(Scope& scope) {
    InstallPlatform(scope);
    InstallFlow(scope);
    Ui::InstallUi(scope);
    Ui::InstallMenus(scope);
    Presentation::InstallPresentation(scope);
    scope.Bind<SaveSystem::PlayerSaveLoadService, SaveSystem::IPlayerSaveLoadService>();
    BackEnd::InstallBalance(scope);
    Rewards::InstallRewards(scope);
    PlanSaves(scope.Get<Boot::StartPlan>());
    InstallFeatures(scope);
}

void AddGameContent() {
    AddEngineComponents();
    Ui::AddUiPanels();
    Ui::AddMenuPanels();
    Presentation::AddPresentationComponents();
    ComponentTypes::Add<Boot::DebugConsole, Boot::EntryPoint>();
    Ui::AddHud();
    AddFeatures();
}

}
