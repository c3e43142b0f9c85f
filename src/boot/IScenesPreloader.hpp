#pragma once

#include "engine/tasks/Task.hpp"

#include <string>

namespace Boot {

// Loads the scene of a bonus mode while the hand that opens it is still being played.
class IScenesPreloader {
public:
    virtual ~IScenesPreloader() = default;
    virtual engine::Task<> UnLoadPreLoadedScene() = 0;
    virtual void PreLoad(const std::string& sceneName) = 0;
    virtual engine::Task<> WaitForSceneLoad(std::string sceneName) = 0;
    virtual engine::Task<> UnloadScene(std::string sceneName) = 0;
};

}
