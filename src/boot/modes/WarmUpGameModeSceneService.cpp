#include "boot/modes/WarmUpGameModeSceneService.hpp"

#include "boot/GameModeStateMachine.hpp"
#include "boot/modes/GameModes.hpp"
#include "boot/modes/ScenesPreloader.hpp"
#include "engine/tasks/Together.hpp"
#include "logging/Log.hpp"

namespace Boot {

using namespace engine;

Task<> WarmUpGameModeSceneService::WarmUp() {
    co_await WhenAll(WaitForInitialization(GlobalState::LoadBuildMetaState),
                     WaitForInitialization(GlobalState::LoadBlackJackState));
    std::vector<Task<>> warmups;
    for (const auto& [loadState, mode] : GameModes::All())
        if (mode.Game != Rewards::GameModeType::None) // a pair leads there at any moment
            warmups.push_back(WarmUpScene(mode));
    co_await WhenAll(std::move(warmups));
}

Task<> WarmUpGameModeSceneService::WaitForInitialization(GlobalState loadState) {
    return _gameModesService->WaitForInitializationOf(loadState, _container->Token());
}

Task<> WarmUpGameModeSceneService::WarmUpScene(GameMode mode) {
    const std::string& sceneName = mode.SceneName;
    try {
        co_await _sceneLoader->LoadSceneFromAddressable(sceneName);
        co_await WaitForInitialization(mode.LoadState);
        HideEarlyPanel(*_panelService, sceneName);
        co_await _gameModesService->Of(mode.LoadState)->EnterCleanupState();
    } catch (const Cancelled&) {
        throw;
    } catch (const std::exception& error) {
        // Its first visit will stutter, no more.
        Log::Gameplay::Error("{} was not warmed up: {}", sceneName, error.what());
    }
    if (_sceneLoader->HasActiveScene(sceneName))
        co_await _sceneLoader->UnloadScene(sceneName);
}

}
