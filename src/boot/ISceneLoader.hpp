#pragma once

#include "engine/base/Ref.hpp"
#include "engine/scene/SceneObject.hpp"
#include "engine/tasks/Task.hpp"
#include "logging/Log.hpp"

#include <string>

namespace Boot {

// Puts the scenes of game modes beside each other, by their names.
class ISceneLoader {
public:
    virtual ~ISceneLoader() = default;
    // None, with a line in the log, when the scene or the component is missing.
    template <class T>
    engine::Ref<T> GetGameSceneComponentsProvider(const std::string& sceneName) {
        engine::SceneObject* scene = FindScene(sceneName);
        T* provider = scene ? scene->GetInChildren<T>() : nullptr;
        if (!provider)
            Log::Editor::Error("No exist component in scene {}", sceneName);
        return provider;
    }
    virtual engine::Task<> LoadSceneFromAddressable(std::string sceneName) = 0;
    virtual engine::Task<> UnloadScene(std::string sceneName) = 0;
    virtual bool HasActiveScene(const std::string& sceneName) const = 0;
    virtual void UnloadBootstrapScene() = 0;
    virtual engine::SceneObject* FindScene(const std::string& sceneName) const = 0;
};

}
