#pragma once

#include "engine/tasks/Task.hpp"

namespace Rewards {

// A reward's view that vanishes where it stands.
class IPlayWithoutFlyingEffects {
public:
    virtual ~IPlayWithoutFlyingEffects() = default;
    virtual void Init() = 0;
    virtual engine::Task<> PlayRewardEffects(engine::CancellationToken token) = 0;
};

}
