#include "features/globalevents/GlobalEventsGameContentService.hpp"

#include "engine/tasks/Together.hpp"
#include "features/globalevents/GameContentKinds.hpp"
#include "foundation/values/CurrentTime.hpp"
#include "logging/Log.hpp"

#include <algorithm>

namespace Features::GlobalEvents {

using namespace engine;
using Foundation::CurrentTime;

Task<> GlobalEventsGameContentService::SetupEventsToActivate(std::vector<EventCalendarData> data) {
    const auto* localEvents = _localGameContentEventsService.Find();
    for (const EventCalendarData& run : data)
        if (!localEvents || !localEvents->IsLocalEvent(run.GameContentID))
            co_await AddGameContentEntity(run);
}

Task<> GlobalEventsGameContentService::AddGameContentEntity(EventCalendarData contentData) {
    constexpr TimeSpan longestWait =
        std::chrono::days(1); // later ones come with the next start, see LongSleep
    const DateTime now = CurrentTime::Now();
    if (contentData.StartDate - now > longestWait || now > contentData.EndDate ||
        GameContentKinds::StartOf(contentData.GameContentType) == GameContentKinds::Start::ByHand)
        return {};
    return Create(std::move(contentData));
}

Task<> GlobalEventsGameContentService::Create(EventCalendarData contentData) {
    Share<GameContentEntity> entity;
    try {
        entity = GameContentKinds::Create(*_container, contentData);
    } catch (const std::exception& error) {
        Log::GlobalEvent::Error("No run of {}: {}", contentData.GameContentID, error.what());
    }
    if (!entity)
        co_return;
    _gameContentEntities.push_back(entity);
    co_await _globalEventsGameContentEntitiesActivator->Add(entity);
}

Task<> GlobalEventsGameContentService::Activate(EventCalendarData data) {
    co_await Create(std::move(data));
    co_await _globalEventsGameContentEntitiesActivator->WarmupExistEvents();
}

bool GlobalEventsGameContentService::IsTaken(ContentType contentType) const {
    return std::ranges::any_of(_gameContentEntities, [contentType](const auto& entity) {
        return entity->ContentData().GameContentType == contentType &&
               (entity->_isEnding || entity->_warmupWasStarted);
    });
}

bool GlobalEventsGameContentService::IsComing(ContentType contentType) const {
    return std::ranges::any_of(_gameContentEntities, [&](const auto& entity) {
        const EventCalendarData& run = entity->ContentData();
        return run.GameContentType == contentType && !entity->_isInitialized && !entity->_isEnding &&
               run.StartDate <= CurrentTime::Now() &&
               (!entity->_isDefined || entity->LocalWarmupEntity().DefinitionData().StartLocationNumber <=
                                           _biomeService->GetCurrentKingdomLevel());
    });
}

std::vector<Ref<Object>> GlobalEventsGameContentService::LiveEntities() const {
    std::vector<Ref<Object>> live;
    for (const auto& entity : _gameContentEntities)
        if (entity->_isInitialized && !entity->_isEnding)
            live.emplace_back(entity);
    return live;
}

Task<> GlobalEventsGameContentService::Deactivate(IsWanted isWanted) {
    const auto entity = std::ranges::find_if(
        _gameContentEntities, [isWanted](const auto& each) { return !each->_isEnding && isWanted(*each); });
    return entity == _gameContentEntities.end() ? Task<>() : Deactivate(Ref<GameContentEntity>(*entity));
}

Task<> GlobalEventsGameContentService::Deactivate(Ref<GameContentEntity> entity) {
    if (std::ranges::find(_gameContentEntities, entity.Get(), &Share<GameContentEntity>::Get) ==
        _gameContentEntities.end())
        co_return;
    const Share<GameContentEntity> ending(entity.Get());
    co_await ending->CancelEntity();
    std::erase(_gameContentEntities, ending);
}

Task<> GlobalEventsGameContentService::DeactivateAll() {
    std::vector<Task<>> ends;
    for (const auto& entity : std::exchange(_gameContentEntities, {}))
        ends.push_back(entity->CancelEntity());
    return WhenAll(std::move(ends));
}

void GlobalEventsGameContentService::Dispose() {
    for (const auto& entity : std::exchange(_gameContentEntities, {}))
        entity->Close();
}

}
