#pragma once

#include "engine/tasks/Task.hpp"

#include <functional>
#include <string>

namespace Rewards {

// Shows the player what he gets while it is paid. There is none where the game runs without a screen.
class IGiveoutWindow {
public:
    virtual ~IGiveoutWindow() = default;
    // Keeps how this give-out is to look: it may have to wait for another one. What is returned shows it, and
    // ends when everything that was queued before is paid; of one call alone when one is named.
    virtual std::function<engine::Task<>()> Prepare(std::string callId) = 0;
};

}
