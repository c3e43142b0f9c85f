#pragma once

#include "engine/tasks/Cancellation.hpp"
#include "engine/tasks/Task.hpp"

namespace Rewards {

class IGlobalRewardsViewService {
public:
    virtual ~IGlobalRewardsViewService() = default;
    virtual engine::Task<> WarmUp(engine::CancellationToken token) = 0;
};

}
