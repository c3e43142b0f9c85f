#pragma once

#include "engine/tasks/Task.hpp"

#include <string>

namespace Boot {

class IScenesPreloader {
public:
    virtual ~IScenesPreloader() = default;
    virtual engine::Task<> UnLoadPreLoadedScene() = 0;
    virtual void PreLoad(const std::string& sceneName) = 0;
    virtual engine::Task<> WaitForSceneLoad(std::string sceneName) = 0;
    virtual engine::Task<> UnloadScene(std::string sceneName) = 0;
};

}
