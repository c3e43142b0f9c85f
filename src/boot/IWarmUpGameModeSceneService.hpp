#pragma once

#include "engine/tasks/Task.hpp"

namespace Boot {

// Loads the scenes of the raids and the hunt once, so that their first visit doesn't stutter.
class IWarmUpGameModeSceneService {
public:
    virtual ~IWarmUpGameModeSceneService() = default;
    virtual engine::Task<> WarmUp() = 0;
};

}
