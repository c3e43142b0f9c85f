#include "features/globalevents/GlobalEventsInstaller.hpp"

#include "balance/BalanceTables.hpp"
#include "boot/start/StartPlan.hpp"
#include "features/globalevents/EventCalendarContainer.hpp"
#include "features/globalevents/GlobalEventsGameContentService.hpp"
#include "features/globalevents/GlobalEventsRewardsService.hpp"
#include "features/globalevents/GlobalEventsService.hpp"

namespace Features::GlobalEvents {

void InstallGlobalEvents(engine::Scope& scope) {
    Balance::BalanceTables::Add<EventCalendarContainer>(EventCalendarContainer::Events);
    Balance::BalanceTables::Add<EventCalendarContainer>(EventCalendarContainer::Offers);
    scope.Bind<GlobalEventsService, IGlobalEventsService>();
    scope.Bind<GlobalEventsGameContentService, IGlobalEventsGameContentService>();
    scope.Bind<GlobalEventsGameContentEntitiesActivator>();
    scope.Bind<GlobalEventsRewardsService, IGlobalEventsRewardsService>();
    scope.Get<Boot::StartPlan>().At(Boot::StartMoment::GlobalEvents, &IGlobalEventsService::Initialize);
}

}
