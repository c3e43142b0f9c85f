#pragma once

#include "boot/ISceneLoader.hpp"
#include "boot/modes/GameSceneComponentsProvider.hpp"
#include "engine/scopes/Inject.hpp"

namespace Boot {

// Gives the states of a mode what its scene holds.
template <class Provider>
class ISceneService {
public:
    virtual ~ISceneService() = default;
    virtual Provider& GameSceneComponentsProvider() = 0;
};

template <class Provider>
class SceneService final : public engine::Object, public ISceneService<Provider> {
public:
    explicit SceneService(std::string sceneName) : _sceneName(std::move(sceneName)) {}
    Provider& GameSceneComponentsProvider() override {
        if (!_provider)
            _provider = _sceneLoader->GetGameSceneComponentsProvider<Provider>(_sceneName);
        return *_provider;
    }

private:
    engine::Inject<ISceneLoader> _sceneLoader;
    std::string _sceneName;
    engine::Ref<Provider> _provider;
};

}
