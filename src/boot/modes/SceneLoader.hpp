#pragma once

#include "boot/ISceneLoader.hpp"
#include "boot/assets/IAddressableLoadService.hpp"
#include "engine/scene/World.hpp"
#include "engine/scopes/Inject.hpp"

#include <vector>

namespace Boot {

class SceneLoader final : public engine::Object, public ISceneLoader, public engine::IDisposable {
public:
    engine::Task<> LoadSceneFromAddressable(std::string sceneName) override;
    engine::Task<> UnloadScene(std::string sceneName) override;
    bool HasActiveScene(const std::string& sceneName) const override { return FindScene(sceneName); }
    void UnloadBootstrapScene() override;
    engine::SceneObject* FindScene(const std::string& sceneName) const override;

    // The scenes' services use those of the project, which would keep each other for ever.
    void Dispose() override { _activeScenes.clear(); }

private:
    struct ActiveScene {
        std::string Name;
        engine::OpenScope Services;
        engine::Ref<engine::SceneObject> Root;
    };
    void Activate(const std::string& sceneName);
    // An error for a scene that is not loaded.
    void Remove(const std::string& sceneName);

    engine::Inject<IAddressableLoadService> _loadService;
    engine::Inject<engine::World> _world;
    engine::Inject<engine::Scope> _container;
    std::vector<ActiveScene> _activeScenes;
};

}
