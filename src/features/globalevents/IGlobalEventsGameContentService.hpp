#pragma once

#include "engine/base/Ref.hpp"
#include "engine/tasks/Task.hpp"
#include "features/globalevents/EventCalendarData.hpp"

#include <typeindex>
#include <vector>

namespace Features::GlobalEvents {

class GameContentEntity;

// Knows the runs of timed content that are alive.
class IGlobalEventsGameContentService {
public:
    virtual ~IGlobalEventsGameContentService() = default;
    virtual engine::Task<> DeactivateAll() = 0;
    // The live run of exactly this class; none when there is none.
    template <class T>
    engine::Ref<T> GetEntity() const {
        return dynamic_cast<T*>(FindEntity(typeid(T)).Get());
    }
    template <class T>
    engine::Task<> Deactivate() {
        return Deactivate(std::type_index(typeid(T)));
    }
    virtual engine::Task<> Deactivate(std::type_index entityClass) = 0;
    virtual engine::Task<> Deactivate(engine::Ref<GameContentEntity> entity) = 0;
    virtual engine::Task<> Activate(std::type_index entityClass, EventCalendarData data) = 0;
    virtual engine::Ref<GameContentEntity> FindEntity(std::type_index entityClass) const = 0;
    virtual engine::Task<> SetupEventsToActivate(std::vector<EventCalendarData> data) = 0;
    virtual engine::Task<> AddGameContentEntity(EventCalendarData contentData) = 0;
};

}
