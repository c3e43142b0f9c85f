#pragma once

#include "features/globalevents/GameContentEntity.hpp"
#include "features/progression/achievements/AchievementTables.hpp"

namespace Features::Progression {

class AchievementsWarmupEntity final : public GlobalEvents::WarmupEntityOf<AchievementDefinitionContainer> {
public:
    using WarmupEntityOf::WarmupEntityOf;

    engine::Task<bool> WarmupGoogleSheets(engine::CancellationToken token) override;
    engine::Task<bool> WarmupUI(engine::CancellationToken token) override;

    std::vector<AchievementQuestsData> Quests;
    std::vector<AchievementProgressData> ProgressData;

private:
    engine::Inject<GlobalEvents::GameContentEntity> _run;
};

}
