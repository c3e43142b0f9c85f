#include "boot/modes/ScenesPreloader.hpp"

#include "boot/GameModeStateMachine.hpp"
#include "boot/modes/GameModes.hpp"
#include "engine/tasks/Together.hpp"
#include "logging/Log.hpp"

namespace Boot {

using namespace engine;

void ScenesPreloader::PreLoad(const std::string& sceneName) {
    if (sceneName.empty())
        return;
    // A load that failed is forgotten, the next visit tries anew.
    if (const auto load = _preloadedScenes.find(sceneName);
        load == _preloadedScenes.end() || load->second.HasFailed())
        _preloadedScenes[sceneName] = LoadScene(sceneName);
}

Task<> ScenesPreloader::WaitForSceneLoad(std::string sceneName) {
    if (!_preloadedScenes.contains(sceneName))
        Log::Gameplay::Debug("load scene without preload");
    PreLoad(sceneName);
    return _preloadedScenes.at(sceneName);
}

Task<> ScenesPreloader::LoadScene(std::string sceneName) {
    // A scene that is just leaving has to be gone before it can come again.
    if (const auto leaving = _scenesInUnloading.find(sceneName); leaving != _scenesInUnloading.end())
        co_await Ended(leaving->second);
    co_await _sceneLoader->LoadSceneFromAddressable(sceneName);
}

Task<> ScenesPreloader::UnloadScene(std::string sceneName) {
    if (const auto load = _preloadedScenes.find(sceneName); load != _preloadedScenes.end())
        co_await Ended(load->second); // whoever asked for it hears of its error
    if (!_sceneLoader->HasActiveScene(sceneName))
        co_return;
    const GameMode* mode = GameModes::Find(sceneName);
    if (mode && !mode->CleansUpAtExit)
        if (const auto machine = _gameModesService->Of(mode->LoadState))
            machine->EnterCleanupState();
    _preloadedScenes.erase(sceneName);
    const CompletionSource<> unloaded;
    _scenesInUnloading[sceneName] = unloaded.Wait();
    try {
        co_await _sceneLoader->UnloadScene(sceneName);
    } catch (const std::exception& error) {
        Log::Gameplay::Error("{} was not unloaded: {}", sceneName, error.what());
    }
    _scenesInUnloading.erase(sceneName);
    unloaded.Complete();
}

Task<> ScenesPreloader::UnLoadPreLoadedScene() {
    std::vector<Task<>> unloads;
    for (const auto& [sceneName, load] : std::map(_preloadedScenes)) {
        if (!_sceneLoader->HasActiveScene(sceneName))
            continue;
        unloads.push_back(UnloadScene(sceneName));
    }
    return WhenAll(std::move(unloads));
}

}
