#include "features/globalevents/GlobalEventsService.hpp"

#include "features/globalevents/EventCalendarContainer.hpp"

namespace Features::GlobalEvents {

using namespace engine;

Task<> GlobalEventsService::Initialize() {
    const auto rowsOf = [this](const char* calendar) {
        std::vector rows = Balance::TableOf<EventCalendarContainer>(*_globalBalanceService, calendar).Get();
        _settlement->Recognize(rows);
        return rows;
    };
    const auto events = rowsOf(EventCalendarContainer::Events);
    const auto offers = rowsOf(EventCalendarContainer::Offers);
    const auto* localEvents = _localGameContentEventsService.Find();
    if (localEvents) { // known too, or it would be settled as gone; its dates stay its own
        auto runs = localEvents->LocalRuns();
        _settlement->Recognize(runs);
    }
    co_await _settlement->SettleGone();
    _gameContentEntitiesActivator->Initialize();
    co_await _gameContentService->SetupEventsToActivate(events);
    co_await _gameContentService->SetupEventsToActivate(offers);
    if (localEvents)
        for (const EventCalendarData& run : localEvents->LocalRuns())
            co_await _gameContentService->AddGameContentEntity(run);
    co_await _gameContentEntitiesActivator->WarmupExistEvents();
}

bool GlobalEventsService::IsOpen(ContentType contentType) {
    return _gameContentService->IsTaken(contentType) || _gameContentService->IsComing(contentType) ||
           _settlement->IsOpen(contentType);
}

Task<> GlobalEventsService::ForceCancel() {
    _gameContentEntitiesActivator->Cleanup();
    return _gameContentService->DeactivateAll();
}

}
