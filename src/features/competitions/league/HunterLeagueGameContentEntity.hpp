#pragma once

#include "features/competitions/IHunterLeagueGameContentEntity.hpp"
#include "features/competitions/league/HunterLeagueWarmupEntity.hpp"
#include "features/globalevents/IOwingRun.hpp"

namespace Features::Competitions {

// Hunts and quests bring points, which buy prizes until the league is over.
class HunterLeagueGameContentEntity final
    : public GlobalEvents::GameContentEntityOf<HunterLeagueWarmupEntity>,
      public IHunterLeagueGameContentEntity,
      public GlobalEvents::IOwingRun {
public:
    using GameContentEntityOf::GameContentEntityOf;
    engine::Ref<Foundation::Actor> PanelButton() const override;

private:
    void InstallContainer(engine::Scope& container) override;
    engine::Task<> LoadRecord() override;
    engine::Task<> PayRest() override;
    engine::Task<> ProcessInitializationLogic() override;
    // Something to claim, to buy, or not seen yet.
    void MarkButton();
};

// Makes the kind known, with its tables, views and panel. Testers start it; no calendar does.
void AddHunterLeague();

}
