#include "boot/modes/WarmUpGameModeSceneService.hpp"

#include "boot/GameModeStateMachine.hpp"
#include "boot/modes/GameModes.hpp"
#include "engine/tasks/Together.hpp"
#include "foundation/tasks/Tolerate.hpp"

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
    // Without it the first visit will stutter, no more.
    co_await Foundation::Tolerate<Log::Gameplay>("Not warmed up:", Visit(mode));
    if (_sceneLoader->HasActiveScene(mode.SceneName))
        co_await _sceneLoader->UnloadScene(mode.SceneName);
}

Task<> WarmUpGameModeSceneService::Visit(GameMode mode) {
    co_await _sceneLoader->LoadSceneFromAddressable(mode.SceneName);
    co_await WaitForInitialization(mode.LoadState);
    co_await _gameModesService->Of(mode.LoadState)->EnterCleanupState();
}

}
