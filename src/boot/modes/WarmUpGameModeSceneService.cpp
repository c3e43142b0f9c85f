#include "boot/modes/WarmUpGameModeSceneService.hpp"

#include "boot/GameModeStateMachine.hpp"
#include "boot/modes/GameModes.hpp"
#include "boot/modes/ScenesPreloader.hpp"
#include "engine/tasks/Together.hpp"
#include "logging/Log.hpp"

namespace Boot {

using namespace engine;

Task<> WarmUpGameModeSceneService::WarmUp() {
    co_await WhenAll(WaitForInitialization("BuildMetaGameScene"),
                     WaitForInitialization("BlackJackGameScene"));
    co_await WhenAll(WarmUpScene("GatesRobberyGameScene"), WarmUpScene("DuckHuntPartyGameScene"),
                     WarmUpScene("BiomeAttackGameScene"));
}

Task<> WarmUpGameModeSceneService::WaitForInitialization(std::string sceneName) {
    return _gameModesService->WaitForInitializationOf(FindGameMode(sceneName)->Machine, _container->Token());
}

Task<> WarmUpGameModeSceneService::WarmUpScene(std::string sceneName) {
    try {
        co_await _sceneLoader->LoadSceneFromAddressable(sceneName);
        co_await WaitForInitialization(sceneName);
        HideEarlyPanel(*_panelService, sceneName);
        co_await ((*_gameModesService).*(FindGameMode(sceneName)->Machine))()->EnterCleanupState();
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
