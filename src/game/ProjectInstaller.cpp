#include "game/ProjectInstaller.hpp"

#include "backend/balance/GlobalBalanceService.hpp"
#include "boot/analytics/AnalyticService.hpp"
#include "boot/entry/DebugConsole.hpp"
#include "boot/entry/EntryPoint.hpp"
#include "boot/flow/GameStateMachine.hpp"
#include "boot/modes/GameModesService.hpp"
#include "boot/modes/SceneLoader.hpp"
#include "boot/modes/ScenesPreloader.hpp"
#include "boot/modes/WarmUpGameModeSceneService.hpp"
#include "engine/host/Display.hpp"
#include "engine/templates/ComponentTypes.hpp"
#include "features/blackjack/bets/NextDeckStorage.hpp"
#include "features/blackjack/decks/DecksInstaller.hpp"
#include "features/blackjack/energy/EnergyService.hpp"
#include "features/blackjack/panel/BlackJackPanels.hpp"
#include "features/blackjack/scene/BlackJackInstaller.hpp"
#include "features/blackjack/views/BlackJackViewsInstaller.hpp"
#include "features/collections/ChestDataService.hpp"
#include "features/comingsoon/ComingSoon.hpp"
#include "features/kingdom/first/FirstKingdomService.hpp"
#include "features/player/PlayerInstaller.hpp"
#include "features/progression/ProgressionInstaller.hpp"
#include "features/shop/BundleRewardsService.hpp"
#include "features/shop/panel/ShopPanel.hpp"
#include "foundation/values/GameSpeedProxy.hpp"
#include "presentation/InstallPresentation.hpp"
#include "publisher/LocalOnlineServices.hpp"
#include "publisher/LocalPublisherSdk.hpp"
#include "publisher/LocalPurchaseStore.hpp"
#include "rewards/RewardsInstaller.hpp"
#include "savesystem/PlayerSaveLoadService.hpp"
#include "tools/simulator/GameSimulatorService.hpp"
#include "ui/hud/CommonPanel.hpp"
#include "ui/install/InstallUi.hpp"
#include "ui/menu/MenusInstaller.hpp"

namespace Cardkeep {

using namespace engine;

namespace {

void InstallFlow(Scope& scope) {
    scope.Bind<Boot::GameStateMachine, Boot::IGameStateMachine>(&scope);
    scope.Bind<Boot::BlackJackTapGuard, Ui::IPanelTapGuard>();
    scope.Bind<Boot::GameModesService, Boot::IGameModesService>();
    scope.Bind<Boot::SceneLoader, Boot::ISceneLoader>();
    scope.Bind<Boot::ScenesPreloader, Boot::IScenesPreloader>();
    scope.Bind<Boot::WarmUpGameModeSceneService, Boot::IWarmUpGameModeSceneService>();
    scope.Bind<Boot::AnalyticService, Boot::IAnalyticService>();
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
    // By the alphabet, so that features that are built side by side merge.
    Features::BlackJack::InstallBets(scope);
    Features::BlackJack::InstallDeckStorage(scope);
    Features::BlackJack::InstallEnergy(scope);
    Features::Collections::InstallChests(scope);
    scope.Bind<Features::Kingdom::FirstKingdomService, Features::Kingdom::IBiomeService>();
    Features::Player::InstallPlayer(scope);
    Features::Progression::InstallProgression(scope);
    Features::Shop::InstallBundles(scope);
}

void AddGameContent() {
    AddEngineComponents();
    Ui::AddUiPanels();
    Ui::AddMenuPanels();
    Presentation::AddPresentationComponents();
    ComponentTypes::Add<Boot::DebugConsole, Boot::EntryPoint>();
    Ui::AddHud();
    Features::ComingSoon::AddComingSoonModes(); // a mode that is built takes the place of its announcement
    // By the alphabet too.
    Features::BlackJack::AddBlackJackMode<Features::BlackJack::InstallBlackJackViews>();
    Features::BlackJack::AddBlackJackPanels();
    Features::BlackJack::AddBlackJackViews();
    Features::Player::AddPlayerPanels();
    Features::Shop::AddShopPanels();
}

}
