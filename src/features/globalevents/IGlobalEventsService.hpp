#pragma once

#include "engine/tasks/Task.hpp"

namespace Features::GlobalEvents {

// Starts everything that the calendar has for now.
class IGlobalEventsService {
public:
    virtual ~IGlobalEventsService() = default;
    virtual engine::Task<> Initialize() = 0;
    virtual engine::Task<> ForceCancel() = 0;
};

}
