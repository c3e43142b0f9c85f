#include "features/globalevents/GlobalEventsInstaller.hpp"

#include "balance/BalanceTables.hpp"
#include "boot/start/StartPlan.hpp"
#include "features/globalevents/EventCalendarContainer.hpp"
#include "features/globalevents/GlobalEventsGameContentService.hpp"
#include "features/globalevents/GlobalEventsRewardsService.hpp"
#include "features/globalevents/GlobalEventsService.hpp"
#include "features/globalevents/LongSleep.hpp"
#include "features/globalevents/RunSettlement.hpp"

namespace Features::GlobalEvents {

void InstallGlobalEvents(engine::Scope& scope) {
    Balance::BalanceTables::Add<EventCalendarContainer>(EventCalendarContainer::Events);
    Balance::BalanceTables::Add<EventCalendarContainer>(EventCalendarContainer::Offers);
    scope.Bind<GlobalEventsService, IGlobalEventsService>();
    scope.Bind<GlobalEventsGameContentService, IGlobalEventsGameContentService>();
    scope.Bind<GlobalEventsGameContentEntitiesActivator>();
    scope.Bind<GlobalEventsRewardsService, IGlobalEventsRewardsService>();
    scope.Bind<KnownRunsSaveLoadService>();
    scope.Bind<RunSettlement>();
    scope.Bind<LongSleep>();
    auto& start = scope.Get<Boot::StartPlan>();
    start.AddSave<KnownRunsSaveLoadService, RunSettlement>();
    start.Beside(Boot::StartMoment::GlobalEvents, &LongSleep::Watch);
    start.At(Boot::StartMoment::GlobalEvents, &IGlobalEventsService::Initialize);
}

}
