/*
 * Ties a run of the league to the game around it. The container gets the services, the record is
 * loaded into them, and then the initialization starts the service and hooks it up to rewards,
 * icons, the blackjack table, the hunts and the button. The service holds the state; this entity
 * only reads it again, after a change or a tap, to mark the button. A run that is over needs just
 * the loaded record to be paid out.
 */
#include "features/competitions/league/HunterLeagueGameContentEntity.hpp"

#include "balance/BalanceTables.hpp"
#include "engine/drawing/Sprites.hpp"
#include "engine/templates/ComponentTypes.hpp"
#include "features/competitions/league/HunterLeagueCustomRewardsScenario.hpp"
#include "features/competitions/league/HunterLeaguePanel.hpp"
#include "features/competitions/league/HunterLeaguePanelPresenter.hpp"
#include "features/competitions/league/HunterLeagueShopItemView.hpp"
#include "features/competitions/league/RoyalHuntIncreaseHunterLeaguePointsState.hpp"
#include "features/globalevents/GameContentKinds.hpp"
#include "presentation/icons/IIconService.hpp"
#include "ui/panels/PanelPresenterTypes.hpp"

namespace Features::Competitions {

using namespace engine;
using Global::PanelName;
using Scenarios = BlackJack::IBlackJackCustomRewardsScenarioService;

void HunterLeagueGameContentEntity::InstallContainer(Scope& container) {
    container.Bind<HunterLeagueNakamaSaveLoadService>();
    container.Bind<HunterLeagueService, GlobalEvents::IGameContentEntityNotifyDataProvider>();
    container.Bind<PointsFlight>();
}

Task<> HunterLeagueGameContentEntity::LoadRecord() {
    return AddSave<HunterLeagueNakamaSaveLoadService, HunterLeagueService>();
}

// The run is compared with the loaded record, so LoadRecord has to come first. A record of some
// other run is left as it is.
Task<> HunterLeagueGameContentEntity::PayRest() {
    auto& league = Container().Get<HunterLeagueService>();
    return league.Knows(ContentData()) ? league.PayRest() : Task<>();
}

Task<> HunterLeagueGameContentEntity::ProcessInitializationLogic() {
    auto& league = Container().Get<HunterLeagueService>();
    // This goes before the rest, since it fills the slots that MarkButton reads below.
    league.Initialize(ContentData(), LocalWarmupEntity().ShopData, LocalWarmupEntity().QuestData);
    // The service is itself the player of this reward: its ProcessReward adds the value to the
    // points.
    Keep(Container().Get<Rewards::IGlobalRewardsService>().AddRewardsPlayer(
        typeid(Rewards::HunterLeagueReward), league));
    Keep(Container().Get<Presentation::IIconService>().Add(TypeOf<Rewards::HunterLeagueReward>(),
                                                           Sprites::Get("competitions/league_point")));
    AddScenario(Scenarios::PreRewardsScenario, Container().Create<HunterLeagueCustomRewardsScenario>());
    // The lambda makes a new state for each state machine it is called with, so hunts don't share
    // one.
    BringToEach(Boot::GlobalState::LoadDuckHuntPartyState, [this](Boot::GameModeStateMachine& hunt) {
        return hunt.AddState(Container().Create<RoyalHuntIncreaseHunterLeaguePointsState>());
    });
    auto& panels = Container().Get<Ui::ISinglePanelScenarioService>();
    // Opening is confirmed before the button is marked again, so that the window no longer counts
    // as unseen.
    AddButton({.Template = TemplateHandle("competitions/HunterLeagueButton"), .Tapped = [this, &panels] {
                   Container().Get<HunterLeagueService>().ConfirmOpenWindow();
                   MarkButton();
                   panels.OpenPanel(PanelName::HunterLeaguePanel);
               }});
    Keep(league.Changed.Subscribe([this] { MarkButton(); }));
    // Changed tells only of later changes, so what the record already holds is marked here.
    MarkButton();
    return {};
}

void HunterLeagueGameContentEntity::MarkButton() {
    const auto& league = Container().Get<HunterLeagueService>();
    // One reason is enough. With 50 points and an open offer at 40 the button is marked, even if
    // no quest is done and the window has been seen.
    const bool isMarked = league.QuestAvailable() || league.AvailableElementsToBuy() > 0 ||
                          !league.GetNotify().FirstTimeOpenedWindow;
    Mark(isMarked ? "!" : "");
}

Ref<Foundation::Actor> HunterLeagueGameContentEntity::PanelButton() const {
    // The cast is there because Button() can't be called on a const entity. The result is null
    // while there is no button.
    const auto& button = const_cast<HunterLeagueGameContentEntity*>(this)->Button();
    return button ? button->Actor() : nullptr;
}

void AddHunterLeague() {
    Balance::BalanceTables::AddAll<HunterLeagueDefinitionContainer, HunterLeagueQuestContainer,
                                   HunterLeagueShopContainer, HunterLeagueRoyalHuntContainer>();
    GlobalEvents::GameContentKinds::Add<HunterLeagueGameContentEntity>(
        GlobalEvents::ContentType::HunterLeague, GlobalEvents::GameContentKinds::Start::ByHand);
    ComponentTypes::Add<HunterLeaguePurchaseView, HunterLeagueShopItemView>();
    // The button opens the panel by this same name.
    Ui::PanelPresenterTypes::Add<HunterLeaguePanelPresenter>(PanelName::HunterLeaguePanel);
}

}
