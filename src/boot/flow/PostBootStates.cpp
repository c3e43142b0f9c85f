#include "boot/flow/PostBootStates.hpp"

#include "balance/IGlobalBalanceService.hpp"
#include "boot/GameModeStateMachine.hpp"
#include "boot/IGameModesService.hpp"
#include "boot/ISceneLoader.hpp"
#include "boot/IWarmUpGameModeSceneService.hpp"
#include "features/competitions/ITournamentNakamaSaveLoadService.hpp"
#include "features/competitions/ITournamentRewardsScenarioFactory.hpp"
#include "features/globalevents/EventCalendarContainer.hpp"
#include "features/kingdom/IBiomeService.hpp"
#include "features/kingdom/INextBiomeRewardScenarioFactory.hpp"
#include "features/kingdom/IUpgradeStorage.hpp"
#include "features/shop/IShopDataService.hpp"
#include "foundation/values/CurrentTime.hpp"
#include "logging/Log.hpp"
#include "presentation/sounds/ISoundsService.hpp"
#include "presentation/tutorial/ITutorialService.hpp"
#include "publisher/IOnlineServices.hpp"
#include "rewards/ILostWalletService.hpp"
#include "rewards/applying/IBalanceRewardsService.hpp"
#include "rewards/wallet/Wallet.hpp"
#include "ui/loading/GameLoadingPanel.hpp"
#include "ui/panels/UIFactory.hpp"

#include <algorithm>

namespace Boot {

using namespace engine;
using namespace Features::Competitions;
using namespace Features::GlobalEvents;
using namespace Features::Kingdom;
using namespace Features::Shop;

Task<> WarmupShopState::Run(CancellationToken) {
    std::vector<Publisher::StoreProduct> products;
    if (const auto* shop = _container->Find<IShopDataService>())
        for (const ShopProductsData& product : shop->GetAllProducts())
            products.push_back({product.ID});
    co_await _container->Get<Publisher::IPurchaseStore>().Initialize(std::move(products));
    TrackBootState("Game shop initialized");
    EnterNext(GlobalState::WarmUpFeaturesState);
}

Task<> WarmUpFeaturesState::Run(CancellationToken token) {
    co_await Tolerate("Error in WarmupNextSteal", _startPlan->Run(StartMoment::NextRobbery, token));
    co_await Tolerate("Exception inside OfferStarterPack", _startPlan->Run(StartMoment::StarterPack, token),
                      &Log::Offer::Error);
    EnterNext(GlobalState::LoadSavesState);
}

Task<> ScenarioState::AddScenario(ContentType contentType, std::function<Scenario(Scenarios& queue)> make) {
    auto& gameModes = _container->Get<IGameModesService>();
    co_await gameModes.WaitForInitializationOf(&IGameModesService::BlackJack,
                                               StateMachine().CancellationToken());
    auto& queue = *gameModes.BlackJack()->ResolveWithId<Scenarios>(Scenarios::PreRewardsScenario);
    queue.Keep(contentType, make(queue));
}

bool LoadSavesState::HasFinishedKingdom() {
    const auto* upgradeStorage = _container->Find<IUpgradeStorage>();
    return upgradeStorage && upgradeStorage->AllMaxLevel() && !_container->Get<IBiomeService>().OnLastBiome();
}

void LoadSavesState::SetupScenarioForBlackJack() {
    // For this kingdom: the player is about to move on to the next one.
    AddScenario(ContentType::BuildMeta,
                [factory = &_container->Get<INextBiomeRewardScenarioFactory>(),
                 rewards = _container->Get<Rewards::IBalanceRewardsService>().GetFullBiomeUpgradeReward()](
                    Scenarios&) { return factory->Create(rewards); });
}

Task<> LoadSavesState::Run(CancellationToken) {
    if (HasFinishedKingdom())
        SetupScenarioForBlackJack();
    co_await Call(&IBiomeService::InitializeMetaSave);
    EnterNext(GlobalState::LoadLostWallets);
}

Task<> LoadLostWallets::Run(CancellationToken) {
    auto* lostWallets = _container->Find<Rewards::ILostWalletService>();
    if (lostWallets && !_container->Get<Rewards::Wallet>().EventAccount()) {
        const auto balls = _container->Create<Rewards::Account>("plinko_balls");
        co_await balls->Initialize();
        if (balls->Balance.Value() > 0)
            lostWallets->Add(ContentType::Plinko, balls);
    }
    EnterNext(GlobalState::LoadScenariosForBlackJackState);
}

bool LoadScenariosForBlackJackState::TournamentRewardsExist() {
    const auto* saved = _container->Find<ITournamentNakamaSaveLoadService>();
    if (!saved || saved->Data().TournamentSaveData.empty())
        return false;
    const auto& calendar = Balance::TableOf<EventCalendarContainer>(
        _container->Get<Balance::IGlobalBalanceService>(), EventCalendarContainer::Events);
    return std::ranges::any_of(calendar.Get(), [&](const EventCalendarData& run) {
        return run.EndDate <= Foundation::CurrentTime::Now() &&
               saved->Data().TournamentSaveData.contains(GenerateId(run));
    });
}

void LoadScenariosForBlackJackState::AddTournamentScenarioAfterBlackJack() {
    AddScenario(ContentType::TournamentRewards,
                [factory = &_container->Get<ITournamentRewardsScenarioFactory>()](Scenarios& queue) {
                    return factory->Create(queue);
                });
}

Task<> LoadScenariosForBlackJackState::Run(CancellationToken) {
    const CancellationToken wholeRun = StateMachine().CancellationToken();
    if (TournamentRewardsExist())
        AddTournamentScenarioAfterBlackJack();
    co_await _startPlan->Run(StartMoment::TableScenarios, wholeRun);
    EnterNext(GlobalState::LoadGameModesSceneState);
}

Task<> LoadGameModesSceneState::Run(CancellationToken) {
    auto& sceneLoader = _container->Get<ISceneLoader>();
    SetProgress(50, "Load BlackJack");
    co_await sceneLoader.LoadSceneFromAddressable("BlackJackGameScene");
    co_await sceneLoader.LoadSceneFromAddressable("BuildMetaGameScene");
    SetProgress(75, "WarmUp GameModes");
    co_await _container->Get<IWarmUpGameModeSceneService>().WarmUp();
    MoveLoadingScreen();
    sceneLoader.UnloadBootstrapScene();
    SetProgress(85, "Done warmup GameModes");
    EnterNext(GlobalState::EndInitializationState);
}

void LoadGameModesSceneState::MoveLoadingScreen() {
    const auto panel = _container->Get<Ui::IPanelService>().GetOpenedPanel<Ui::GameLoadingPanel>();
    if (!panel)
        return;
    panel->Holder().SetParent(_container->Get<Ui::IUIFactory>().UIRoot());
    panel->GetRect().SetLocalScale({1, 1, 1});
    panel->GetRect().SetAnchoredPosition({});
}

Task<> EndInitializationState::Run(CancellationToken) {
    using namespace Presentation;
    _container->Get<ISoundsService>().PlayAudio(SoundsGroupName::MainGameplay,
                                                AudioClipName::MainGamePlayAmbient, SoundType::Music);
    _container->Get<IAnalyticService>().TrackApplicationLoaded();
    EnterNext(GlobalState::ResolveTutorialState);
    co_return;
}

Task<> ResolveTutorialState::Run(CancellationToken) {
    using Presentation::StageId;
    const bool hasBuilt =
        _container->Get<Presentation::ITutorialService>().GetTutorialStage(StageId::BuildMeta).IsCompleted;
    SetProgress(100, hasBuilt ? "Load Game" : "Load Tutorial Game");
    co_await _container->Get<IGameStateMachine>().EnterState(
        hasBuilt ? GlobalState::LoadDefaultState : GlobalState::LoadBuildMetaTutorialState);
    _container->Get<Ui::IPanelService>().HidePanelForce<Ui::GameLoadingPanel>();
}

}
