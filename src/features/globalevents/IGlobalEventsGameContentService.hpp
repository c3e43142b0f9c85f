#pragma once

#include "engine/base/Ref.hpp"
#include "engine/tasks/Task.hpp"
#include "features/globalevents/EventCalendarData.hpp"

#include <vector>

namespace Features::GlobalEvents {

class GameContentEntity;

// Knows the runs of timed content, from a day before they start until they have ended.
class IGlobalEventsGameContentService {
public:
    virtual ~IGlobalEventsGameContentService() = default;
    virtual engine::Task<> DeactivateAll() = 0;
    // The live run of this class, or of the class behind this interface; none when there is none:
    //     _contentService->GetEntity<IMagicNumberGameContentEntity>()
    template <class T>
    engine::Ref<T> GetEntity() const {
        for (const engine::Ref<engine::Object>& entity : LiveEntities())
            if (T* found = dynamic_cast<T*>(entity.Get()))
                return found;
        return nullptr;
    }
    // The same for a game mode that shows the run; cancelled when the run has ended on the way there.
    template <class T>
    T& GetShownEntity() const {
        if (const engine::Ref<T> entity = GetEntity<T>())
            return *entity;
        throw engine::Cancelled();
    }
    // Ends the first run of this class or interface, also one that has not started yet.
    template <class T>
    engine::Task<> Deactivate() {
        return Deactivate([](engine::Object& entity) { return dynamic_cast<T*>(&entity) != nullptr; });
    }
    using IsWanted = bool (*)(engine::Object& entity);
    virtual engine::Task<> Deactivate(IsWanted isWanted) = 0;
    virtual engine::Task<> Deactivate(engine::Ref<GameContentEntity> entity) = 0;
    // Adds a run that no calendar has; it starts at once when its time has come.
    virtual engine::Task<> Activate(EventCalendarData data) = 0;
    // Whether a run has what a new one of this kind needs. One that waits for a later kingdom has nothing
    // yet.
    virtual bool IsTaken(ContentType contentType) const = 0;
    // Whether a run of this kind starts in a moment: its time and its kingdom have come.
    virtual bool IsComing(ContentType contentType) const = 0;
    // In the order in which they came.
    virtual std::vector<engine::Ref<engine::Object>> LiveEntities() const = 0;
    virtual engine::Task<> SetupEventsToActivate(std::vector<EventCalendarData> data) = 0;
    virtual engine::Task<> AddGameContentEntity(EventCalendarData contentData) = 0;
};

}
