#pragma once

#include "engine/tasks/Task.hpp"

#include <string>

namespace Rewards {

// Shows the player what he gets while it is paid. There is none where the game runs without a screen.
class IGiveoutWindow {
public:
    virtual ~IGiveoutWindow() = default;
    // Ends when everything that was queued before is paid; of one call alone when one is named.
    virtual engine::Task<> Play(std::string callId) = 0;
};

}
