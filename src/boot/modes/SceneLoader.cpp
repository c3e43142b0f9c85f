#include "boot/modes/SceneLoader.hpp"

#include "boot/modes/GameSceneComponentsProvider.hpp"
#include "boot/modes/SceneTypes.hpp"
#include "engine/tasks/FrameLoop.hpp"
#include "engine/templates/Templates.hpp"
#include "logging/Log.hpp"

#include <algorithm>
#include <map>

namespace Boot {

using namespace engine;

namespace {

std::map<std::string, SceneType>& Types() {
    static std::map<std::string, SceneType> types;
    return types;
}

std::string TemplateOf(const std::string& sceneName) { return "scenes/" + sceneName; }

}

void SceneTypes::Add(const std::string& sceneName, SceneType type) { Types()[sceneName] = type; }

SceneType SceneTypes::Find(const std::string& sceneName) {
    const auto place = Types().find(sceneName);
    const auto nothing = [](Scope&) {};
    return place == Types().end() ? SceneType{nothing, nothing} : place->second;
}

Task<> SceneLoader::LoadSceneFromAddressable(std::string sceneName) {
    Log::Gameplay::Debug("Preload {}", sceneName);
    co_await _loadService->Load("templates/" + TemplateOf(sceneName), _container->Token());
    co_await NextFrame(_container->Token());
    Activate(sceneName);
}

void SceneLoader::Activate(const std::string& sceneName) {
    const SceneType type = SceneTypes::Find(sceneName);
    OpenScope services = _container->OpenChild(sceneName);
    Scope& scope = *services;
    type.InstallBindings(scope);
    SceneObject& root = TemplateHandle(TemplateOf(sceneName)).Instantiate(_world->Root(), &scope);
    _activeScenes.push_back({sceneName, std::move(services), root});
    if (auto* provider = root.GetInChildren<GameSceneComponentsProvider>())
        provider->DisableScene(); // its mode shows it; until then it may be loaded ahead beside another one
    try {
        type.Start(scope);
    } catch (...) {
        Remove(sceneName);
        throw;
    }
}

void SceneLoader::Remove(const std::string& sceneName) {
    const auto place = std::ranges::find(_activeScenes, sceneName, &ActiveScene::Name);
    if (place == _activeScenes.end())
        throw std::out_of_range("the scene " + sceneName + " is not loaded");
    ActiveScene scene = std::move(*place);
    _activeScenes.erase(place);
    if (scene.Root)
        scene.Root->Destroy();
    scene.Services.Close();
    _loadService->Release("templates/" + TemplateOf(sceneName));
}

Task<> SceneLoader::UnloadScene(std::string sceneName) {
    Remove(sceneName);
    co_await EndOfFrame(_container->Token());
}

void SceneLoader::UnloadBootstrapScene() {
    if (SceneObject* scene = _world->Root().Child("Bootstrap"))
        scene->Destroy();
}

SceneObject* SceneLoader::FindScene(const std::string& sceneName) const {
    const auto place = std::ranges::find(_activeScenes, sceneName, &ActiveScene::Name);
    return place == _activeScenes.end() ? nullptr : place->Root.Get();
}

}
