#pragma once

#include "engine/tasks/Task.hpp"
#include "features/globalevents/EventCalendarData.hpp"

#include <vector>

namespace Features::Progression {

// Knows events that belong to this player alone, such as his first achievements.
class ILocalGameContentEventsService {
public:
    virtual ~ILocalGameContentEventsService() = default;
    // Before the calendar is read.
    virtual engine::Task<> Initialize() = 0;
    // They start and end like those of the calendar.
    virtual std::vector<GlobalEvents::EventCalendarData> LocalRuns() const = 0;
    // The calendar leaves such content out.
    virtual bool IsLocalEvent(const std::string& id) const = 0;
    // A run that a local event has taken the place of.
    virtual bool IsEventNeedToSkip(const std::string& id) const = 0;
};

}
