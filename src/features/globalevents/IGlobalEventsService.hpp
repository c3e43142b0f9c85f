#pragma once

#include "engine/tasks/Task.hpp"
#include "features/globalevents/kinds/ContentType.hpp"

namespace Features::GlobalEvents {

// Starts everything that the calendar has for now.
class IGlobalEventsService {
public:
    virtual ~IGlobalEventsService() = default;
    virtual engine::Task<> Initialize() = 0;
    virtual engine::Task<> ForceCancel() = 0;
    // Whether a run of this kind is on, begins or ends just now, or has its end still to come though the
    // calendar may lack it today.
    virtual bool IsOpen(ContentType contentType) = 0;
};

}
