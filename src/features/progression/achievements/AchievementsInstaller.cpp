#include "balance/BalanceTables.hpp"
#include "boot/start/StartPlan.hpp"
#include "features/globalevents/GameContentKinds.hpp"
#include "features/progression/achievements/AchievementPanelPresenter.hpp"
#include "features/progression/achievements/AchievementsGameContentEntity.hpp"
#include "features/progression/achievements/LocalEventsDataContainer.hpp"
#include "features/progression/achievements/LocalGameContentEventsService.hpp"
#include "ui/panels/PanelPresenterTypes.hpp"

namespace Features::Progression {

void InstallAchievements(engine::Scope& scope) {
    scope.Bind<LocalGameContentEventsSaveLoadService, ILocalGameContentEventsSaveLoadService>();
    scope.Bind<LocalGameContentEventsService, ILocalGameContentEventsService>();
    auto& start = scope.Get<Boot::StartPlan>();
    start.AddSave<LocalGameContentEventsSaveLoadService, LocalGameContentEventsService>();
    start.At(Boot::StartMoment::LocalEvents, &ILocalGameContentEventsService::Initialize);
}

void AddAchievements() {
    Balance::BalanceTables::AddAll<AchievementDefinitionContainer, AchievementQuestsContainer,
                                   AchievementProgressContainer, LocalEventsDataContainer>();
    GlobalEvents::GameContentKinds::Add<AchievementsGameContentEntity>(
        GlobalEvents::ContentType::Achievements);
    engine::ComponentTypes::Add<
        AchievementQuestDebugMonoComponent, AchievementQuestRowMonoComponent,
        AchievementQuestViewMonoComponent, AchievementQuestViewsLayoutControllerMonoComponent,
        AchievementsDayMonoComponent, AchievementsProgressMonoComponent, AchievementsRewardMonoComponent>();
    Ui::PanelPresenterTypes::Add<AchievementPanelPresenter>(Global::PanelName::AchievementPanel);
}

}
