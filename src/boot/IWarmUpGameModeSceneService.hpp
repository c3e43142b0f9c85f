#pragma once

#include "engine/tasks/Task.hpp"

namespace Boot {

class IWarmUpGameModeSceneService {
public:
    virtual ~IWarmUpGameModeSceneService() = default;
    virtual engine::Task<> WarmUp() = 0;
};

}
