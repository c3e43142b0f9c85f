#include "boot/flow/BootstrapState.hpp"

#include "backend/GlobalTimeService.hpp"
#include "backend/INakamaService.hpp"
#include "backend/IReconnectionService.hpp"
#include "balance/IGlobalBalanceService.hpp"
#include "boot/assets/IAssetSource.hpp"
#include "boot/camera/ICameraService.hpp"
#include "features/blackjack/decks/DeckStorage.hpp"
#include "features/blackjack/decks/DecksSaveLoadService.hpp"
#include "features/blackjack/energy/IEnergyService.hpp"
#include "features/boosters/IBoosterIconsService.hpp"
#include "features/boosters/IBoosterSaveLoadService.hpp"
#include "features/boosters/IGlobalBoosterService.hpp"
#include "features/boosters/IGlobalBoosterStorage.hpp"
#include "features/collections/IChestGiverFactory.hpp"
#include "features/collections/ICollectableNakamaSaveLoadService.hpp"
#include "features/collections/IHintFactory.hpp"
#include "features/competitions/ITournamentNakamaSaveLoadService.hpp"
#include "features/globalevents/IGlobalEventsService.hpp"
#include "features/kingdom/IBiomeService.hpp"
#include "features/kingdom/IUpgradeStorage.hpp"
#include "features/kingdom/IUpgradesSaveLoadService.hpp"
#include "features/player/IPlayerProfileNakamaSaveLoadService.hpp"
#include "features/player/IPlayerService.hpp"
#include "features/player/IPlayerStatisticNakamaSaveLoadService.hpp"
#include "features/player/IPlayerStatisticService.hpp"
#include "features/progression/IKingdomAdvancementDataService.hpp"
#include "features/progression/IKingdomAdvancementSaveLoadService.hpp"
#include "features/progression/IKingdomAdvancementService.hpp"
#include "features/progression/ILocalGameContentEventsSaveLoadService.hpp"
#include "features/progression/ILocalGameContentEventsService.hpp"
#include "features/progression/IQuestService.hpp"
#include "features/progression/IRewardCalendarNakamaSaveLoadService.hpp"
#include "features/progression/IRewardCalendarService.hpp"
#include "features/raids/IBotsNewsService.hpp"
#include "features/raids/IBotsSaveLoadService.hpp"
#include "features/raids/IBotsService.hpp"
#include "features/raids/IFakePlayersSaveLoadService.hpp"
#include "features/raids/IFakePlayersService.hpp"
#include "features/shop/IBundleRewardsService.hpp"
#include "features/shop/IShopSaveLoadService.hpp"
#include "features/shop/IShopService.hpp"
#include "logging/Log.hpp"
#include "markov/blackjack/BalanceSaveLoadService.hpp"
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
#include "rewards/lucky/ILuckyService.hpp"
#include "rewards/wallet/ICountBuildingsService.hpp"
#include "rewards/wallet/IShieldsService.hpp"
#include "rewards/wallet/Wallet.hpp"
#include "savesystem/IPlayerSaveLoadService.hpp"
#include "ui/IMenuPanelService.hpp"
#include "ui/loading/GameLoadingPanel.hpp"
#include "ui/panels/UIFactory.hpp"

namespace Boot {

using namespace engine;
using namespace Features::BlackJack;
using namespace Features::Boosters;
using namespace Features::Collections;
using namespace Features::Competitions;
using namespace Features::GlobalEvents;
using namespace Features::Kingdom;
using namespace Features::Player;
using namespace Features::Progression;
using namespace Features::Raids;
using namespace Features::Shop;
using namespace Presentation;
using namespace Rewards;
using namespace SaveSystem;

Task<> BootstrapState::Run(CancellationToken token) {
    co_await StartPlatform(token);
    TrackBootState("Online services,Addressables,Publisher SDK");
    co_await StartScreen(token);
    TrackBootState("Nakama");
    co_await Connect(token);

    SetProgress(10, "Load Save Data");
    RegisterSaveData();
    TrackBootState("Load SaveData");
    co_await LoadSaveData();
    TrackBootState("Initialize 0");
    co_await Call(&ITutorialService::Initialize);
    co_await Call(&ISoundsService::Initialize);
    co_await Call(&Balance::IGlobalBalanceService::Initialize);
    Call(&IBundleRewardsService::LoadGoogleSheets);

    SetProgress(20, "Load Wallet");
    co_await StartPlayer(token);
    SetProgress(27, "Load Sounds");
    co_await Call(&ISoundsStorage::InitializeAndWarmup, token);
    SetProgress(30, "Load Kingdom Advancement");
    co_await StartKingdomAdvancement(token);
    SetProgress(35, "WarmUp Visual");
    co_await WarmUpVisuals(token);
    co_await Call(&IEnergyService::Initialize);
    Call(&IShieldsService::Initialize);
    SetProgress(40, "Load Biome");
    co_await StartKingdom(token);
    SetProgress(43, "Load Shop");
    co_await StartShopAndEvents(token);
    SetProgress(50, "Load Features");
    EnterNext(GlobalState::WarmupShopState);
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
    const bool isConnected = co_await _container->Get<BackEnd::INakamaService>().Initialize(token);
    token.ThrowIfCancelled();
    if (!isConnected)
        co_await _container->Get<BackEnd::IReconnectionService>().TryToReconnectFromConnectionLost();
    co_await Call(&BackEnd::IGlobalTimeService::Initialize);
}

void BootstrapState::RegisterSaveData() {
    Register<IPlayerSaveLoadService, IBiomeService, ITutorialService, IEnergyService, ICountBuildingsService,
             ISoundsService, Balance::IGlobalBalanceService, IPlayerService, ILuckyBag>();
    Register<IFakePlayersSaveLoadService, IFakePlayersService>();
    Register<IPlayerProfileNakamaSaveLoadService, IPlayerService>();
    Register<IPlayerStatisticNakamaSaveLoadService, IPlayerStatisticService>();
    Register<IDecksSaveLoadService, DeckStorage>();
    Register<IUpgradesSaveLoadService, IUpgradeStorage>();
    Register<IRewardCalendarNakamaSaveLoadService, IRewardCalendarService>();
    Register<IKingdomAdvancementSaveLoadService, IKingdomAdvancementDataService>();
    Register<IBoosterSaveLoadService, IGlobalBoosterStorage>();
    Register<IBotsSaveLoadService, IBotsService, IBotsNewsService>();
    Register<IShopSaveLoadService, IShopService>();
    Register<ILocalGameContentEventsSaveLoadService, ILocalGameContentEventsService>();
}

Task<> BootstrapState::LoadSaveData() {
    return LoadAll<IPlayerSaveLoadService, IDecksSaveLoadService, Markov::IBalanceSaveLoadService,
                   IUpgradesSaveLoadService, ITournamentNakamaSaveLoadService,
                   IPlayerProfileNakamaSaveLoadService, IPlayerStatisticNakamaSaveLoadService,
                   ICollectableNakamaSaveLoadService, IKingdomAdvancementSaveLoadService,
                   IBoosterSaveLoadService, IRewardCalendarNakamaSaveLoadService, IBotsSaveLoadService,
                   IShopSaveLoadService, ILocalGameContentEventsSaveLoadService,
                   IFakePlayersSaveLoadService>(); // so that the next robbery keeps its victim
}

Task<> BootstrapState::StartPlayer(CancellationToken token) {
    Call(&IGlobalRewardsService::Initialize);
    co_await Call(&Wallet::Initialize);
    co_await Call(&IPlayerService::Warmup, token);
    Call(&IBiomeService::InitializeBiomesMap);
    Call(&IPlayerStatisticService::InitializePlayer);
    Call(&IPlayerService::Initialize); // goes on beside the start
}

Task<> BootstrapState::StartKingdomAdvancement(CancellationToken token) {
    co_await Call(&IKingdomAdvancementDataService::Initialize);
    Call(&IKingdomAdvancementService::Initialize);
    co_await Call(&IKingdomAdvancementService::LoadAssets, token);
    co_await Call(&IFakePlayersService::Initialize);
}

Task<> BootstrapState::WarmUpVisuals(CancellationToken token) {
    return WhenAll(Call(&IChestGiverFactory::WarmUp, token), Call(&IHintFactory::WarmUp, token),
                   Call(&ITutorialFactory::WarmUp, token), Call(&IGlobalBoosterService::Initialize, token),
                   Call(&IIconService::Initialize, token), Call(&IBoosterIconsService::Initialize, token),
                   Call(&IEffectsService::WarmUp, token), Call(&IRewardCalendarService::Warmup, token),
                   Call(&IQuestService::Warmup, token), Call(&Ui::IMenuPanelService::Warmup, token),
                   Call(&IShopService::Warmup, token), Call(&IGlobalRewardsViewService::WarmUp, token));
}

Task<> BootstrapState::StartKingdom(CancellationToken token) {
    co_await Call(&IBiomeService::Initialize);
    co_await WhenAll(Call(&IBiomeService::LoadCurrentBiomesGroup, token),
                     Call(&ISimpleEffectsService::Warmup, token),
                     Call(&IFlyingEffectsService::Initialize, token));
    TrackBootState("Initialize 1");
    co_await Call(&IUpgradeStorage::Initialize);
    co_await Call(&IRewardCalendarService::Initialize);
}

Task<> BootstrapState::StartShopAndEvents(CancellationToken token) {
    co_await Call(&IShopService::Initialize, token);
    co_await Call(&IBotsService::Initialize, token);
    SetProgress(45, "Load Global Events");
    TrackBootState("Global events");
    // What is wrong in an event must not keep the player from the table.
    co_await Tolerate("Error in local events", Call(&ILocalGameContentEventsService::Initialize));
    co_await Tolerate("Error in global events", Call(&IGlobalEventsService::Initialize));
}

}
