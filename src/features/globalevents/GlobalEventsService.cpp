#include "features/globalevents/GlobalEventsService.hpp"

#include "features/globalevents/EventCalendarContainer.hpp"

namespace Features::GlobalEvents {

using namespace engine;

Task<> GlobalEventsService::Initialize() {
    co_await _settlement->SettleEnded();
    _gameContentEntitiesActivator->Initialize();
    for (const char* calendar : {EventCalendarContainer::Events, EventCalendarContainer::Offers})
        co_await _gameContentService->SetupEventsToActivate(
            Balance::TableOf<EventCalendarContainer>(*_globalBalanceService, calendar).Get());
    if (const auto* localEvents = _localGameContentEventsService.Find())
        for (const EventCalendarData& run : localEvents->LocalRuns())
            co_await _gameContentService->AddGameContentEntity(run);
    co_await _gameContentEntitiesActivator->WarmupExistEvents();
}

Task<> GlobalEventsService::ForceCancel() {
    _gameContentEntitiesActivator->Cleanup();
    return _gameContentService->DeactivateAll();
}

}
