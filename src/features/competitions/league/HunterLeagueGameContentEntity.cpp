#include "features/competitions/league/HunterLeagueGameContentEntity.hpp"

#include "balance/BalanceTables.hpp"
#include "engine/drawing/Sprites.hpp"
#include "engine/tasks/Pace.hpp"
#include "engine/templates/ComponentTypes.hpp"
#include "features/blackjack/IDeckLevelsService.hpp"
#include "features/competitions/league/HunterLeaguePanel.hpp"
#include "features/globalevents/GameContentKinds.hpp"
#include "features/hunt/IDuckHuntRuntimeService.hpp"
#include "features/hunt/RoyalHuntResolvePointsIncrementationState.hpp"
#include "presentation/icons/IIconService.hpp"
#include "ui/panels/PanelPresenterTypes.hpp"

namespace Features::Competitions {

using namespace engine;
using Boot::IGameModesService;
using Global::PanelName;
using Scenarios = BlackJack::IBlackJackCustomRewardsScenarioService;

Task<bool> HunterLeagueWarmupEntity::WarmupGoogleSheets(CancellationToken) {
    const auto* shop = _globalBalanceService->Get<HunterLeagueShopContainer>();
    const auto* quests = _globalBalanceService->Get<HunterLeagueQuestContainer>();
    const auto* hunts = _globalBalanceService->Get<HunterLeagueRoyalHuntContainer>();
    if (!shop || !quests || !hunts)
        co_return false;
    ShopData = shop->Get(DefinitionData().ShopId);
    QuestData = quests->Get(DefinitionData().QuestId);
    RoyalHuntData = hunts->Get(DefinitionData().DucksId);
    co_return !ShopData.empty() && !QuestData.empty() && RoyalHuntData;
}

Task<bool> HunterLeagueWarmupEntity::WarmupUI(CancellationToken) {
    co_await _run->AddPanel(PanelName::HunterLeaguePanel, "templates/competitions/HunterLeaguePanel");
    co_return true;
}

void HunterLeagueGameContentEntity::InstallContainer(Scope& container) {
    container.Bind<HunterLeagueNakamaSaveLoadService>();
    container.Bind<HunterLeagueService, GlobalEvents::IGameContentEntityNotifyDataProvider>();
    container.Bind<PointsFlight>();
}

Task<> HunterLeagueGameContentEntity::ProcessInitializationLogic() {
    co_await AddSave<HunterLeagueNakamaSaveLoadService, HunterLeagueService>();
    auto& league = Container().Get<HunterLeagueService>();
    league.Initialize(ContentData(), LocalWarmupEntity().ShopData, LocalWarmupEntity().QuestData);
    Keep(Container().Get<Rewards::IGlobalRewardsService>().AddRewardsPlayer(
        typeid(Rewards::HunterLeagueReward), league));
    Keep(Container().Get<Presentation::IIconService>().Add(TypeOf<Rewards::HunterLeagueReward>(),
                                                           Sprites::Get("competitions/league_point")));
    AddScenario(Scenarios::PreRewardsScenario, Container().Create<HunterLeagueCustomRewardsScenario>());
    Keep(Container().Get<IGameModesService>().OnGameSceneInitialized().Subscribe(
        [this](const std::string& sceneName) {
            if (sceneName == "DuckHuntPartyGameScene")
                Keep(Container().Get<IGameModesService>().DuckHunt()->AddState(
                    Container().Create<RoyalHuntIncreaseHunterLeaguePointsState>()));
        }));
    auto& panels = Container().Get<Ui::ISinglePanelScenarioService>();
    AddButton({.Template = TemplateHandle("competitions/HunterLeagueButton"), .Tapped = [this, &panels] {
                   Container().Get<HunterLeagueService>().ConfirmOpenWindow();
                   MarkButton();
                   panels.OpenPanel(PanelName::HunterLeaguePanel);
               }});
    Keep(league.Changed.Subscribe([this] { MarkButton(); }));
    MarkButton();
}

void HunterLeagueGameContentEntity::MarkButton() {
    const auto& league = Container().Get<HunterLeagueService>();
    const bool isMarked = league.QuestAvailable() || league.AvailableElementsToBuy() > 0 ||
                          !league.GetNotify().FirstTimeOpenedWindow;
    Button()->SetMark(isMarked ? "!" : "");
}

Ref<Foundation::Actor> HunterLeagueGameContentEntity::PanelButton() const {
    const auto& button = const_cast<HunterLeagueGameContentEntity*>(this)->Button();
    return button ? button->Actor() : nullptr;
}

Task<> RoyalHuntIncreaseHunterLeaguePointsState::Enter(CancellationToken) {
    const auto& table = _gameModesService->BlackJack();
    const auto* bet = table ? table->Resolve<BlackJack::IDeckLevelsService>() : nullptr;
    const auto* hunt = _gameModesService->DuckHunt()->Resolve<Hunt::IDuckHuntRuntimeService>();
    const HunterLeagueRoyalHuntData& row = *_warmup->RoyalHuntData;
    const std::int64_t points =
        (hunt && hunt->HasMiss() ? row.Lose : row.Win) * (bet ? bet->GetMultiplier() : 1);
    _league->PointsToShow += points;
    _league->AddPoints(points);
    Foundation::StateMachine& machine = StateMachine();
    machine.RemoveState<RoyalHuntIncreaseHunterLeaguePointsState>();
    machine.EnterState<Hunt::RoyalHuntResolvePointsIncrementationState>();
    return {};
}

Task<> HunterLeagueCustomRewardsScenario::Apply(CancellationToken token) {
    if (!_gameSimulatorService->IsSimulation().Value())
        co_await Pause(0.3, token);
    const auto points = int(std::exchange(_league->PointsToShow, 0));
    if (!_gameSimulatorService->IsSimulation().Value())
        co_await _pointsFlight->Play(TemplateHandle("rewards/items/FlyingHunterLeague"), points, token);
}

void AddHunterLeague() {
    Balance::BalanceTables::AddAll<HunterLeagueDefinitionContainer, HunterLeagueQuestContainer,
                                   HunterLeagueShopContainer, HunterLeagueRoyalHuntContainer>();
    GlobalEvents::GameContentKinds::Add<HunterLeagueGameContentEntity>(
        GlobalEvents::ContentType::HunterLeague, GlobalEvents::GameContentKinds::Start::ByHand);
    ComponentTypes::Add<HunterLeaguePurchaseView, HunterLeagueShopItemView>();
    Ui::PanelPresenterTypes::Add<HunterLeaguePanelPresenter>(PanelName::HunterLeaguePanel);
}

}
