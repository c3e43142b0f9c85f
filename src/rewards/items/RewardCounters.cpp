#include "rewards/items/RewardCounters.hpp"

#include "boot/GameModeStateMachine.hpp"
#include "features/blackjack/IBlackJackGamePanel.hpp"
#include "features/blackjack/IBlackJackRuntimeService.hpp"
#include "features/blackjack/IEnergyViewService.hpp"
#include "features/competitions/IHunterLeagueGameContentEntity.hpp"
#include "features/progression/IAchievementsGameContentEntity.hpp"
#include "features/progression/IAchievementsRuntimeService.hpp"
#include "rewards/views/IsAnyOf.hpp"
#include "ui/hud/CommonPanel.hpp"
#include "ui/hud/CrownsCounterMonoComponent.hpp"

namespace Rewards {

using namespace engine;
using Features::BlackJack::IBlackJackGamePanel;
using Features::BlackJack::IBlackJackRuntimeService;
using Features::BlackJack::IEnergyViewService;
using Features::Competitions::IHunterLeagueGameContentEntity;
using Features::Progression::IAchievementsGameContentEntity;
using Features::Progression::IAchievementsRuntimeService;
using Foundation::Actor;

RewardCounters::Counter RewardCounters::On(const Ref<Actor>& actor) {
    return actor ? actor->ResolveMonoComponent<Features::BlackJack::IResourceViewForEffectsComponent>()
                 : nullptr;
}

RewardCounters::Counter RewardCounters::Money() const {
    return On(_panelService->GetOpenedPanel<Ui::CommonPanel>());
}

RewardCounters::Counter RewardCounters::Energy() const {
    const auto& table = _gameModesService->BlackJack();
    const auto* energyView = table ? table->Resolve<IEnergyViewService>() : nullptr;
    return energyView ? On(energyView->EnergyViewActor()) : nullptr;
}

RewardCounters::Counter RewardCounters::EventCurrency() const {
    const auto panel = _panelService->GetOpenedPanel<IBlackJackGamePanel>();
    return panel ? On(panel->GameModeButton()) : nullptr;
}

RewardCounters::Counter RewardCounters::HunterLeague() const { return On(HunterLeagueButton()); }

RewardCounters::Counter RewardCounters::Tournament() const {
    auto* tournament = _tournamentRuntimeDataService.Find();
    return tournament ? On(tournament->TournamentButton()) : nullptr;
}

Ref<Transform> RewardCounters::PlaceFor(const SharedReward& reward) const {
    if (const auto own = OwnPlaceOf(reward))
        return own;
    const auto panel = _panelService->GetOpenedPanel<Ui::CommonPanel>();
    return panel ? PlaceOf(panel->MenuButton) : nullptr;
}

Ref<Transform> RewardCounters::OwnPlaceOf(const SharedReward& reward) const {
    if (IsAnyOf<AchievementMedalReward>(reward))
        return PlaceOf(AchievementsButton());
    if (IsAnyOf<CrownReward>(reward))
        return Crowns();
    if (IsAnyOf<EnergyReward>(reward))
        return PlaceOf(Energy());
    if (IsAnyOf<MoneyReward>(reward))
        return PlaceOf(Money());
    if (IsAnyOf<EventReward>(reward))
        return PlaceOf(EventCurrency());
    if (IsAnyOf<HunterLeagueReward>(reward))
        return PlaceOf(HunterLeagueButton());
    if (IsAnyOf<FoldReward>(reward))
        return PlaceOf(FoldButton());
    return nullptr;
}

Ref<Transform> RewardCounters::PlaceOf(const Counter& counter) {
    return counter ? &counter->Target().GetTransform() : nullptr;
}

Ref<Transform> RewardCounters::PlaceOf(const Ref<Actor>& button) {
    return button ? &button->GetTransform() : nullptr;
}

Ref<Transform> RewardCounters::Crowns() const {
    const auto panel = _panelService->GetOpenedPanel<Ui::CommonPanel>();
    const auto crowns =
        panel ? panel->LevelView->ResolveMonoComponent<Ui::CrownsCounterMonoComponent>() : nullptr;
    return crowns ? &crowns->Icon() : nullptr;
}

Ref<Actor> RewardCounters::AchievementsButton() const {
    const auto achievements = _globalEventsGameContentService->GetEntity<IAchievementsGameContentEntity>();
    return achievements ? achievements->Container().Get<IAchievementsRuntimeService>().Button() : nullptr;
}

Ref<Actor> RewardCounters::FoldButton() const {
    const auto& table = _gameModesService->BlackJack();
    const auto* places = table ? table->Resolve<IBlackJackRuntimeService>() : nullptr;
    return places ? places->FoldButton() : nullptr;
}

Ref<Actor> RewardCounters::HunterLeagueButton() const {
    const auto league = _globalEventsGameContentService->GetEntity<IHunterLeagueGameContentEntity>();
    return league ? league->PanelButton() : nullptr;
}

}
