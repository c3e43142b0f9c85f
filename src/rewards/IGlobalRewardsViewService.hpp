#pragma once

#include "engine/tasks/Cancellation.hpp"
#include "engine/tasks/Task.hpp"

namespace Rewards {

// Has the pictures of all kinds of rewards at hand.
class IGlobalRewardsViewService {
public:
    virtual ~IGlobalRewardsViewService() = default;
    virtual engine::Task<> WarmUp(engine::CancellationToken token) = 0;
};

}
