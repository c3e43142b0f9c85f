#include "balance/BalanceTables.hpp"
#include "boot/start/StartPlan.hpp"
#include "features/progression/calendar/RewardCalendarHintAnimationMonoComponent.hpp"
#include "features/progression/calendar/RewardCalendarPanelPresenter.hpp"
#include "features/progression/calendar/RewardCalendarService.hpp"
#include "features/progression/calendar/RewardCalendarTables.hpp"
#include "ui/panels/PanelPresenterTypes.hpp"

namespace Features::Progression {

using Boot::StartMoment;

void InstallRewardCalendar(engine::Scope& scope) {
    scope.Bind<RewardCalendarNakamaSaveLoadService, IRewardCalendarNakamaSaveLoadService>();
    scope.Bind<RewardCalendarService, IRewardCalendarService>();
    auto& start = scope.Get<Boot::StartPlan>();
    start.AddSave<RewardCalendarNakamaSaveLoadService, RewardCalendarService>();
    start.At(StartMoment::Calendar, &IRewardCalendarService::Initialize);
    start.Beside(StartMoment::TableScenarios, &IRewardCalendarService::AddScenarioToBlackJack);
}

void AddRewardCalendar() {
    using Balance::BalanceTables;
    BalanceTables::Add<RewardCalendarPacksContainer>(RewardCalendarPacksContainer::Daily);
    BalanceTables::Add<RewardCalendarPacksContainer>(RewardCalendarPacksContainer::Monthly);
    BalanceTables::Add<RewardCalendarDefinitionsContainer>();
    engine::ComponentTypes::Add<RewardCalendarBuilderMonoComponent, RewardCalendarDayMonoComponent,
                                RewardCalendarHintAnimationMonoComponent, RewardCalendarItemViewMonoComponent,
                                RewardCalendarMonthlyDayItemView,
                                RewardCalendarMonthlyRewardsMonoComponent>();
    Ui::PanelPresenterTypes::Add<RewardCalendarPanelPresenter>(Global::PanelName::RewardCalendarPanel);
}

}
