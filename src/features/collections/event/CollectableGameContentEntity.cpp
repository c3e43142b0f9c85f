#include "features/collections/event/CollectableGameContentEntity.hpp"

#include "balance/BalanceTables.hpp"
#include "boot/start/StartPlan.hpp"
#include "features/blackjack/panel/BlackJackMenuButtonViewMonoComponent.hpp"
#include "features/collections/ChestCardsRoll.hpp"
#include "features/collections/ExchangeCardsService.hpp"
#include "features/collections/event/BlackJackResolveCollectableScenario.hpp"
#include "features/globalevents/GameContentKinds.hpp"
#include "ui/hud/CommonPanel.hpp"

#include <fmt/format.h>

namespace Features::Collections {

using namespace engine;
using BlackJack::IBlackJackCustomRewardsScenarioService;
using Global::PanelName;

void CollectableGameContentEntity::InstallContainer(Scope& container) {
    container.Bind<CollectableRuntimeDataService, ICollectableRuntimeDataService>();
    container.Bind<CollectableNetworkRewardSpawner>();
    container.Bind<CollectableService>();
    container.Bind<CardSelectorRuntimeDataService>();
    container.Bind<ExchangeCardsService>(ContentData().GameContentID);
    container.Bind<ChestCardsRoll, IChestCardsRoll>();
}

bool CollectableGameContentEntity::CanOpenCollectable() const {
    return _biomeService->GetCurrentKingdomLevel() >=
           LocalWarmupEntity().DefinitionData().ActivateLocationNumber;
}

Task<> CollectableGameContentEntity::ProcessInitializationLogic() {
    co_await AddSave<CollectableNakamaSaveLoadService, CollectableRuntimeDataService>();
    Container().Get<CollectableService>().Open(ContentData().GameContentID);
    Container().Get<ExchangeCardsService>().HandOverChests();
    Keep(_menuPanelService->Add(Ui::MenuPanelButtonType::Collectable,
                                TemplateHandle("collections/MenuPanelCollectableButton"), Container()));
    AddTableButton();
    const auto scenario = Container().Create<BlackJackResolveCollectableScenario>();
    AddScenario(IBlackJackCustomRewardsScenarioService::PreRewardsScenario, scenario);
    AddScenario(IBlackJackCustomRewardsScenarioService::PostRewardsScenario, scenario);
    Keep(Container().Get<ICollectableRuntimeDataService>().UpdateCounters().Subscribe([this, scenario] {
        if (scenario->CanBePlayed())
            CelebrateSoon();
    }));
}

// The chest that completes a set may be opened at a table that waits for the player.
Task<> CollectableGameContentEntity::CelebrateSoon() {
    auto& queue =
        *co_await Container().Get<Boot::IGameModesService>().WaitForTableScenarios(ContentAliveToken());
    co_await queue.PlaySoon();
}

// Until the player has come far enough, the button is locked. Each new screen looks anew.
void CollectableGameContentEntity::AddTableButton() {
    AddButton({.Location = BlackJack::ButtonLocation::Album,
               .Template = TemplateHandle("collections/CollectableButton"),
               .Tapped = [this] { OpenAlbum(); },
               .Spawned =
                   [this](Foundation::Actor& button) {
                       button.Holder().Find("Body/Lock")->SetActive(!CanOpenCollectable());
                   }});
    Keep(Container().Get<ICollectableRuntimeDataService>().UpdateCounters().Subscribe(
        [this] { ShowCountNewCards(); }));
    ShowCountNewCards();
    CountForMenu();
}

// It looks for a run that has started, and this one is about to.
Task<> CollectableGameContentEntity::CountForMenu() {
    co_await NextFrame(ContentAliveToken());
    ShowCountNewCards();
}

void CollectableGameContentEntity::OpenAlbum() {
    if (CanOpenCollectable())
        _singlePanelScenarioService->OpenPanel(PanelName::CollectablePanel);
    else
        _disappearingTextService->ShowWhiteInfoMessage(
            fmt::format("Opens in kingdom {}", LocalWarmupEntity().DefinitionData().ActivateLocationNumber),
            {}, 1);
}

void CollectableGameContentEntity::ShowCountNewCards() {
    const int count = Container().Get<ICollectableRuntimeDataService>().CountNewCards();
    Mark(count ? std::to_string(count) : "");
    if (const auto hud = _panelService->GetOpenedPanel<Ui::CommonPanel>())
        hud->MenuButton->ResolveMonoComponent<BlackJack::BlackJackMenuButtonViewMonoComponent>()
            ->SetCountNotify();
}

void InstallCollections(Scope& scope) {
    scope.Bind<CollectableNakamaSaveLoadService>();
    scope.Get<Boot::StartPlan>().AddSave<CollectableNakamaSaveLoadService>();
}

void AddCollections() {
    Balance::BalanceTables::AddAll<CollectableDefinitionContainer, CollectionsSetContainer,
                                   ExchangeCardsContainer>();
    Balance::BalanceTables::Add<CollectableBookRewardsContainer>(CollectableRewardTables::Book);
    Balance::BalanceTables::Add<CollectableBookRewardsContainer>(CollectableRewardTables::LaterBook);
    Balance::BalanceTables::Add<CollectableCollectionRewardsContainer>(CollectableRewardTables::Sets);
    Balance::BalanceTables::Add<CollectableCollectionRewardsContainer>(CollectableRewardTables::LaterSets);
    GlobalEvents::GameContentKinds::Add<CollectableGameContentEntity>(GlobalEvents::ContentType::Collectable);
}

}
