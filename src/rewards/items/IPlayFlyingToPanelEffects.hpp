#pragma once

#include "engine/tasks/Task.hpp"

namespace Rewards {

// A reward's view whose currency flies to its counter.
class IPlayFlyingToPanelEffects {
public:
    virtual ~IPlayFlyingToPanelEffects() = default;
    // Chooses the counter. Before each flight.
    virtual void Init() = 0;
    virtual engine::Task<> PlayFlyingToPanelEffects(engine::CancellationToken token) = 0;
};

}
