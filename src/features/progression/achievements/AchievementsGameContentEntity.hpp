#pragma once

#include "features/globalevents/GameContentEntity.hpp"
#include "features/globalevents/IOwingRun.hpp"
#include "features/progression/IAchievementsGameContentEntity.hpp"
#include "features/progression/achievements/AchievementsWarmupEntity.hpp"

namespace Features::Progression {

// Seven days of quests.
class AchievementsGameContentEntity final
    : public GlobalEvents::GameContentEntityOf<AchievementsWarmupEntity>,
      public IAchievementsGameContentEntity,
      public GlobalEvents::IOwingRun {
public:
    using GameContentEntityOf::GameContentEntityOf;
    engine::Scope& Container() override { return GameContentEntity::Container(); }

private:
    void InstallContainer(engine::Scope& container) override;
    engine::Task<> LoadRecord() override;
    // What the player has done and not claimed.
    engine::Task<> PayRest() override;
    engine::Task<> ProcessInitializationLogic() override;
    void AddButton();
    // How many quests can be claimed; before the player has opened the panel once, that there is one.
    void MarkButton();

    engine::Subscriptions _changes;
};

}
