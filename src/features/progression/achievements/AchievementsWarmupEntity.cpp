#include "features/progression/achievements/AchievementsWarmupEntity.hpp"

#include "balance/IGlobalBalanceService.hpp"
#include "engine/scene/SceneObject.hpp"
#include "features/globalevents/DefinitionData.hpp"
#include "features/progression/achievements/AchievementTables.hpp"
#include "logging/Log.hpp"
#include "ui/panels/PanelName.hpp"

namespace Features::Progression {

using namespace engine;
using Global::PanelName;

Task<bool> AchievementsWarmupEntity::WarmupGoogleSheets(CancellationToken) {
    Quests = Balance::TableOf<AchievementQuestsContainer>(*_globalBalanceService).Get(DefinitionData().ID);
    ProgressData = Balance::TableOf<AchievementProgressContainer>(*_globalBalanceService)
                       .Get(DefinitionData().AchievementsProgressType);
    co_return !Quests.empty() && !ProgressData.empty();
}

Task<bool> AchievementsWarmupEntity::WarmupUI(CancellationToken) {
    _run->AddSounds(Presentation::SoundsGroupName::Achievements);
    co_await _run->AddPanel(PanelName::AchievementPanel,
                            "templates/progression/achievements/AchievementPanel");
    co_return true;
}

}
