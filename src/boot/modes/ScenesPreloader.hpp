#pragma once

#include "boot/IGameModesService.hpp"
#include "boot/ISceneLoader.hpp"
#include "boot/IScenesPreloader.hpp"
#include "engine/scopes/Inject.hpp"

#include <map>

namespace Boot {

class ScenesPreloader final : public engine::Object, public IScenesPreloader {
public:
    engine::Task<> UnLoadPreLoadedScene() override;
    void PreLoad(const std::string& sceneName) override;
    engine::Task<> WaitForSceneLoad(std::string sceneName) override;
    engine::Task<> UnloadScene(std::string sceneName) override;

private:
    engine::Task<> LoadScene(std::string sceneName);

    engine::Inject<ISceneLoader> _sceneLoader;
    engine::Inject<IGameModesService> _gameModesService;
    std::map<std::string, engine::Task<>> _preloadedScenes;
    std::map<std::string, engine::Task<>> _scenesInUnloading;
};

}
