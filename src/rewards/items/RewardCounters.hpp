#pragma once

#include "boot/IGameModesService.hpp"
#include "engine/scopes/Inject.hpp"
#include "features/blackjack/IResourceViewForEffectsComponent.hpp"
#include "features/competitions/ITournamentRuntimeDataService.hpp"
#include "features/globalevents/IGlobalEventsGameContentService.hpp"
#include "rewards/model/RewardBase.hpp"
#include "ui/panels/IPanelService.hpp"

namespace Rewards {

// Finds the counters and buttons on the screen that rewards fly to. Each reads as none while it isn't there.
class RewardCounters final : public engine::Object {
public:
    using Counter = engine::Ref<Features::BlackJack::IResourceViewForEffectsComponent>;

    Counter Money() const;
    Counter Energy() const;
    Counter EventCurrency() const;
    Counter HunterLeague() const;
    Counter Tournament() const;
    // Where the icons of this reward land: at the menu while its own counter isn't there, as on the building
    // site.
    engine::Ref<engine::Transform> PlaceFor(const SharedReward& reward) const;

private:
    static Counter On(const engine::Ref<Foundation::Actor>& actor);
    static engine::Ref<engine::Transform> PlaceOf(const Counter& counter);
    static engine::Ref<engine::Transform> PlaceOf(const engine::Ref<Foundation::Actor>& button);
    engine::Ref<engine::Transform> OwnPlaceOf(const SharedReward& reward) const;
    engine::Ref<engine::Transform> Crowns() const;
    engine::Ref<Foundation::Actor> AchievementsButton() const;
    engine::Ref<Foundation::Actor> HunterLeagueButton() const;
    // Of the event that swords pay for.
    engine::Ref<Foundation::Actor> FoldButton() const;

    engine::Inject<Ui::IPanelService> _panelService;
    engine::Inject<Boot::IGameModesService> _gameModesService;
    engine::Inject<Features::GlobalEvents::IGlobalEventsGameContentService> _globalEventsGameContentService;
    engine::Inject<Features::Competitions::ITournamentRuntimeDataService> _tournamentRuntimeDataService;
};

}
