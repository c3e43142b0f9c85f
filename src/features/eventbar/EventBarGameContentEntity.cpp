#include "features/eventbar/EventBarGameContentEntity.hpp"

#include "balance/BalanceTables.hpp"
#include "engine/templates/ComponentTypes.hpp"
#include "features/blackjack/IBlackJackGamePanel.hpp"
#include "features/blackjack/IBlackJackRuntimeService.hpp"
#include "features/blackjack/ICardsFactory.hpp"
#include "features/blackjack/views/score/GameScoreObserver.hpp"
#include "features/eventbar/BlackJackEventBarState.hpp"
#include "features/eventbar/BlackJackEventRewardsScenario.hpp"
#include "features/eventbar/DeckMultiplierViewMonoComponent.hpp"
#include "features/eventbar/EventBarCardsFactoryBuilder.hpp"
#include "features/eventbar/EventBarIconSetterUiMonoComponent.hpp"
#include "features/eventbar/EventBarRewardsService.hpp"
#include "features/eventbar/EventBarRuntimeService.hpp"
#include "features/eventbar/EventInfoCurrencySetterMonoComponent.hpp"
#include "features/eventbar/EventPanel.hpp"
#include "features/eventbar/EventPanelPresenter.hpp"
#include "features/eventbar/EventPointsBarCounterUIMonoComponent.hpp"
#include "features/eventbar/EventPointsBarRewardsMonoComponent.hpp"
#include "features/eventbar/EventPointsBarUIMonoComponent.hpp"
#include "features/globalevents/GameContentKinds.hpp"
#include "logging/Log.hpp"
#include "markov/chains/EventBarRewardChain.hpp"
#include "ui/panels/PanelPresenterTypes.hpp"

namespace Features::EventBar {

using namespace engine;
using namespace BlackJack;
using Boot::IGameModesService;
using Global::PanelName;

void EventBarGameContentEntity::ResetCardsCounter() { Container().Get<EventBarCardsCounter>().Reset(); }

void EventBarGameContentEntity::InstallContainer(Scope& container) {
    container.Bind<EventBarService, IEventBarService>();
    container.Bind<EventBarRuntimeService, IEventBarRuntimeService>();
    container.Bind<EventBarRewardsService, IEventBarRewardsService>();
    container.Bind<EventBarSaveLoadService, IEventBarSaveLoadService>();
    container.Bind<EventBarCardsCounter>();
    container.Bind<EventBarCardsFactoryBuilder>();
    Markov::InstallEventBarRewardChain(container);
}

Task<> EventBarGameContentEntity::LoadRecord() { return AddSave<EventBarSaveLoadService, EventBarService>(); }

// The steps that the points have reached when the game was closed before the bar could show it.
Task<> EventBarGameContentEntity::PayRest() {
    auto& points = Container().Get<EventBarService>();
    if (points.RunId() != GenerateId(ContentData()))
        co_return;
    co_await points.Initialize(ContentData(), points.MultiplierPoints());
    auto& steps = Container().Get<EventBarRewardsService>();
    while (steps.CanGetReward())
        steps.Claim();
}

Task<> EventBarGameContentEntity::ProcessInitializationLogic() {
    const Task<> hooks = Hook();
    if (_gameSimulator->IsSimulation())
        co_await hooks;
}

Task<> EventBarGameContentEntity::Hook() {
    co_await _gameModesService->WaitForInitializationOf(Boot::GlobalState::LoadBlackJackState,
                                                        ContentAliveToken());
    co_await InitializeServices();
    _table = _gameModesService->BlackJack();
    Container().BindInstance(*_table->Resolve<IBlackJackRuntimeService>()); // for the bar's own components
    SpawnEventBar();
    Keep(_panelService->PanelOpened().Subscribe([this](PanelName panelName) {
        if (panelName == PanelName::BlackjackGamePanel)
            SpawnEventBar();
    }));
    // The next kingdom's bar comes with the table's screen.
    Keep(_biomeService->CurrentBiomeConfig().OnValueChanged([this](const auto&) {
        Container().Get<EventBarRewardsService>().BuildRewards();
        DestroyCurrentScoreBar();
    }));
    _table->Resolve<GameScoreObserver>()->SetScorePointForEventPositon();
    _table->Resolve<ICardsFactory>()->AddEventBuilder(Container().Get<EventBarCardsFactoryBuilder>());
    Keep(_table->AddState(Container().Create<BlackJackEventBarState>()));
    AddScenario(IBlackJackCustomRewardsScenarioService::PostRewardsScenario,
                Container().Create<BlackJackEventRewardsScenario>());
}

Task<> EventBarGameContentEntity::InitializeServices() {
    auto& points = Container().Get<EventBarService>();
    if (points.RunId() != GenerateId(ContentData()) || points.MultiplierPoints() <= 0) {
        auto& chain = Container().Get<Markov::EventBarRewardChain>();
        chain.Initialize();
        chain.Process();
        points.SetMultiplierPoints(Container().Get<Markov::EventBarRewardProcessData>().Multiplier);
    }
    co_await points.Initialize(ContentData(), points.MultiplierPoints()).Under(ContentAliveToken());
    _gameSimulator->SetupEventService(points, Container().Get<IEventBarRewardsService>());
}

void EventBarGameContentEntity::SpawnEventBar() {
    DestroyCurrentScoreBar(); // it goes with the screen before, which may still be there
    const auto screen = _panelService->GetOpenedPanel<IBlackJackGamePanel>();
    const TemplateHandle look = LocalWarmupEntity().GetCurrentBiomeEventBar();
    if (screen && look)
        _table->Resolve<IBlackJackRuntimeService>()->EventBar() =
            look.Instantiate<Foundation::Actor>(screen->EventBarRoot(), &Container());
}

void EventBarGameContentEntity::DestroyCurrentScoreBar() {
    auto& bar = _table->Resolve<IBlackJackRuntimeService>()->EventBar();
    if (bar)
        bar->Holder().Destroy();
    bar = nullptr;
}

Task<> EventBarGameContentEntity::ProcessDeactivationLogic() {
    if (!_table)
        co_return;
    _gameSimulator->RemoveEventService();
    _table->Resolve<GameScoreObserver>()->SetDefaultPointBarPosition();
    _table->Resolve<ICardsFactory>()->RemoveEventBuilder();
    DestroyCurrentScoreBar();
    co_await NextFrame(); // until then it needs the run's services
}

void AddEventBar() {
    Balance::BalanceTables::AddAll<EventBarDefinitionContainer, EventBarRewardsContainer>();
    GlobalEvents::GameContentKinds::Add<EventBarGameContentEntity>(GlobalEvents::ContentType::Bar);
    ComponentTypes::Add<DeckMultiplierViewMonoComponent, EventBarIconSetterUiMonoComponent,
                        EventInfoCurrencySetterMonoComponent, EventPointsBarCounterUIMonoComponent,
                        EventPointsBarRewardsMonoComponent, EventPointsBarUIMonoComponent>();
    Ui::PanelPresenterTypes::Add<EventPanelPresenter>(PanelName::EventPanel);
}

}
