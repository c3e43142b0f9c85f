#pragma once

#include "engine/tasks/Task.hpp"

namespace Features::GlobalEvents {

class IGlobalEventsService {
public:
    virtual ~IGlobalEventsService() = default;
    virtual engine::Task<> Initialize() = 0;
    virtual engine::Task<> ForceCancel() = 0;
};

}
