#pragma once

#include "engine/base/Ref.hpp"
#include "engine/tasks/Task.hpp"

#include <string>

namespace Features::GlobalEvents {
class GameContentEntity;
}

namespace Features::Progression {

// Starts events that belong to this player alone, such as his first achievements.
class ILocalGameContentEventsService {
public:
    virtual ~ILocalGameContentEventsService() = default;
    virtual engine::Task<> Initialize() = 0;
    // None when none was started.
    virtual engine::Ref<Features::GlobalEvents::GameContentEntity> AchievementEntity() const = 0;
    // The calendar leaves such content out.
    virtual bool IsLocalEvent(const std::string& id) const = 0;
    // A run that a local event has taken the place of.
    virtual bool IsEventNeedToSkip(const std::string& id) const = 0;
};

}
