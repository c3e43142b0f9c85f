#pragma once

#include "engine/tasks/Task.hpp"

#include <functional>

namespace Features::GlobalEvents {

// Lets one event after the other show its rewards, when nothing else is going on.
class IGlobalEventsRewardsService {
public:
    virtual ~IGlobalEventsRewardsService() = default;
    virtual engine::Task<> ApplyGiveoutLogic(std::function<engine::Task<>()> giveout) = 0;
};

}
