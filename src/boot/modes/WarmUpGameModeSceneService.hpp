#pragma once

#include "boot/IGameModesService.hpp"
#include "boot/ISceneLoader.hpp"
#include "boot/IWarmUpGameModeSceneService.hpp"
#include "boot/modes/GameMode.hpp"
#include "engine/scopes/Inject.hpp"

namespace Boot {

class WarmUpGameModeSceneService final : public engine::Object, public IWarmUpGameModeSceneService {
public:
    engine::Task<> WarmUp() override;

private:
    engine::Task<> WarmUpScene(GameMode mode);
    engine::Task<> Visit(GameMode mode);
    engine::Task<> WaitForInitialization(GlobalState loadState);

    engine::Inject<ISceneLoader> _sceneLoader;
    engine::Inject<IGameModesService> _gameModesService;
    engine::Inject<engine::Scope> _container;
};

}
