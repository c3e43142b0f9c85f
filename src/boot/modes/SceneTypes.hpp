#pragma once

#include "engine/scopes/Scope.hpp"

#include <functional>
#include <string>

namespace Boot {

// What a scene is made of besides its template in content/templates/scenes. Features add theirs before the
// game starts.
struct SceneType {
    // Binds the services of the scene, before its objects are made.
    std::function<void(engine::Scope& scope)> InstallBindings;
    // Starts the mode's machine, when its objects are there.
    std::function<void(engine::Scope& scope)> Start;
};

class SceneTypes {
public:
    static void Add(const std::string& sceneName, SceneType type);
    // A scene that nobody added is a template alone.
    static SceneType Find(const std::string& sceneName);
};

}
