#pragma once

#include "engine/base/Ref.hpp"
#include "engine/tasks/Task.hpp"
#include "features/globalevents/EventCalendarData.hpp"

#include <typeindex>
#include <vector>

namespace engine {
class Object;
}

namespace Features::GlobalEvents {

class GameContentEntity;

// Knows the runs of timed content that are alive.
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
    template <class T>
    engine::Task<> Deactivate() {
        return Deactivate(std::type_index(typeid(T)));
    }
    virtual engine::Task<> Deactivate(std::type_index entityClass) = 0;
    virtual engine::Task<> Deactivate(engine::Ref<GameContentEntity> entity) = 0;
    virtual engine::Task<> Activate(std::type_index entityClass, EventCalendarData data) = 0;
    // In the order in which they started.
    virtual std::vector<engine::Ref<engine::Object>> LiveEntities() const = 0;
    virtual engine::Task<> SetupEventsToActivate(std::vector<EventCalendarData> data) = 0;
    virtual engine::Task<> AddGameContentEntity(EventCalendarData contentData) = 0;
};

}
