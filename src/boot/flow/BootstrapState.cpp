#include "boot/flow/BootstrapState.hpp"

#include "backend/GlobalTimeService.hpp"
#include "backend/INakamaService.hpp"
#include "backend/IReconnectionService.hpp"
#include "balance/IGlobalBalanceService.hpp"
#include "boot/assets/IAssetSource.hpp"
#include "boot/camera/ICameraService.hpp"
#include "foundation/tasks/Tolerate.hpp"
#include "logging/Log.hpp"
#include "presentation/effects/IEffectsService.hpp"
#include "presentation/effects/SimpleEffectsService.hpp"
#include "presentation/flights/IFlyingEffectsService.hpp"
#include "presentation/icons/IIconService.hpp"
#include "presentation/sounds/ISoundsService.hpp"
#include "presentation/sounds/ISoundsStorage.hpp"
#include "presentation/tutorial/ITutorialService.hpp"
#include "presentation/tutorial/TutorialFactory.hpp"
#include "publisher/IOnlineServices.hpp"
#include "publisher/IPublisherSdk.hpp"
#include "rewards/IGlobalRewardsViewService.hpp"
#include "rewards/applying/IGlobalRewardsService.hpp"
#include "rewards/wallet/IShieldsService.hpp"
#include "rewards/wallet/Wallet.hpp"
#include "ui/IMenuPanelService.hpp"
#include "ui/loading/GameLoadingPanel.hpp"
#include "ui/panels/UIFactory.hpp"

namespace Boot {

using namespace engine;
using namespace Presentation;
using namespace Rewards;

Task<> BootstrapState::Run(CancellationToken token) {
    co_await StartPlatform(token);
    TrackBootState("Online services,Addressables,Publisher SDK");
    co_await StartScreen(token);
    co_await _startPlan->Run(StartMoment::Screen, token);
    TrackBootState("Nakama");
    co_await Connect(token);

    SetProgress(10, "Load Save Data");
    _startPlan->RegisterOwners();
    TrackBootState("Load SaveData");
    // Asked for together, since each answer takes a way to the server and back.
    const Task<> time = Call(&BackEnd::IGlobalTimeService::Initialize);
    const Task<> saves = _startPlan->LoadSaves();
    const Task<> tables = Call(&Balance::IGlobalBalanceService::Initialize, saves);
    co_await time;
    co_await saves;
    TrackBootState("Initialize 0");
    co_await Call(&ITutorialService::Initialize);
    co_await Call(&ISoundsService::Initialize);
    co_await tables;
    co_await _startPlan->Run(StartMoment::Tables, token);

    SetProgress(20, "Load Wallet");
    Call(&IGlobalRewardsService::Initialize);
    co_await Call(&Wallet::Initialize);
    for (const StartMoment moment :
         {StartMoment::PlayerPictures, StartMoment::KingdomMap, StartMoment::Player})
        co_await _startPlan->Run(moment, token);
    SetProgress(27, "Load Sounds");
    co_await Call(&ISoundsStorage::InitializeAndWarmup, token);
    SetProgress(30, "Load Kingdom Advancement");
    co_await _startPlan->Run(StartMoment::Advancement, token);
    co_await _startPlan->Run(StartMoment::Opponents, token);
    SetProgress(35, "WarmUp Visual");
    co_await WarmUpVisuals(token);
    co_await _startPlan->Run(StartMoment::Energy, token);
    Call(&IShieldsService::Initialize);
    SetProgress(40, "Load Biome");
    co_await StartKingdom(token);
    SetProgress(43, "Load Shop");
    co_await StartShopAndEvents(token);
    SetProgress(50, "Load Features");
    EnterState(GlobalState::WarmupShopState);
}

Task<> BootstrapState::StartPlatform(CancellationToken token) {
    Log::Engine::Info("Start Initialize online services.");
    try {
        co_await Call(&Publisher::IOnlineServices::Initialize);
        Log::Engine::Info("Done Initialize online services.");
    } catch (const std::exception& error) {
        Log::Engine::Error("{}", error.what());
    }
    co_await CheckCatalogs();
    co_await StartPublisherSdk(token);
}

Task<> BootstrapState::CheckCatalogs() {
    auto& assets = _container->Get<IAssetSource>();
    try {
        const std::vector<std::string> catalogs = co_await assets.CheckForCatalogUpdates();
        if (catalogs.empty()) {
            Log::Assets::Info("[Entry] Cached catalogs are used");
            co_return;
        }
        co_await assets.UpdateCatalogs(catalogs);
        Log::Assets::Info("[Entry] Load remote catalogs: {}", catalogs.size());
    } catch (const std::exception& error) {
        Log::Assets::Error("[Entry] {}", error.what());
    }
}

Task<> BootstrapState::StartPublisherSdk(CancellationToken token) {
    Log::Engine::Info("Start Initialize publisher services.");
    auto& sdk = _container->Get<Publisher::IPublisherSdk>();
    sdk.Initialize();
    if (!sdk.IsInitialized())
        co_await Until([&sdk] { return sdk.IsInitialized(); }, token);
    co_await NextFrame(token);
    Log::Engine::Info("Done Initialize publisher services.");
    sdk.HideBanner();
}

Task<> BootstrapState::StartScreen(CancellationToken token) {
    co_await Call(&ICameraService::Initialize, token);
    co_await Call(&Ui::IPanelStorage::WarmUp, token);
    co_await Call(&Ui::IUIFactory::Initialize, token);
    const auto panel = _container->Get<Ui::IPanelService>().GetOpenedPanel<Ui::GameLoadingPanel>();
    if (panel && Publisher::GameDebugService::DebugEnabled(_container->Get<Publisher::IPublisherSdk>()))
        panel->InitializeText(
            _container->Get<Ui::IUIFactory>().SpawnLoadingScreenText(*panel->LoadingTextRoot));
}

Task<> BootstrapState::Connect(CancellationToken token) {
    auto& server = _container->Get<BackEnd::INakamaService>();
    const bool isConnected = co_await server.Initialize(token);
    token.ThrowIfCancelled();
    if (!isConnected)
        co_await _container->Get<BackEnd::IReconnectionService>().TryToReconnectFromConnectionLost(
            server.LastOutage());
}

Task<> BootstrapState::WarmUpVisuals(CancellationToken token) {
    return WhenAll(_startPlan->Run(StartMoment::Visuals, token), Call(&ITutorialFactory::WarmUp, token),
                   Call(&IIconService::Initialize, token), Call(&IEffectsService::WarmUp, token),
                   Call(&Ui::IMenuPanelService::Warmup, token),
                   Call(&IGlobalRewardsViewService::WarmUp, token));
}

Task<> BootstrapState::StartKingdom(CancellationToken token) {
    co_await _startPlan->Run(StartMoment::Kingdom, token);
    co_await WhenAll(_startPlan->Run(StartMoment::KingdomPictures, token),
                     Call(&ISimpleEffectsService::Warmup, token),
                     Call(&IFlyingEffectsService::Initialize, token));
    TrackBootState("Initialize 1");
    co_await _startPlan->Run(StartMoment::Buildings, token);
    co_await _startPlan->Run(StartMoment::Calendar, token);
}

Task<> BootstrapState::StartShopAndEvents(CancellationToken token) {
    co_await _startPlan->Run(StartMoment::Shop, token);
    co_await _startPlan->Run(StartMoment::Attacks, token);
    SetProgress(45, "Load Global Events");
    TrackBootState("Global events");
    // What is wrong in an event must not keep the player from the table.
    co_await Foundation::Tolerate<Log::Gameplay>("Error in local events",
                                                 _startPlan->Run(StartMoment::LocalEvents, token));
    co_await Foundation::Tolerate<Log::Gameplay>("Error in global events",
                                                 _startPlan->Run(StartMoment::GlobalEvents, token));
}

}
