#include "boot/flow/GameModeState.hpp"

#include "engine/animation/Tween.hpp"
#include "engine/drawing/Sprites.hpp"
#include "logging/Log.hpp"

namespace Boot {

using namespace engine;
using View = GameMode::View;
using Ready = GameMode::Ready;

Task<> GameModeState::Enter(CancellationToken token) {
    _lostErrors = LeadBackAfterLostErrors(token);
    return LeadBackAfterFailure(Begin(token), token);
}

Task<> GameModeState::Begin(CancellationToken token) {
    Sprites::ForgetUnseen(); // the last mode's: all together would fill a phone
    if (Mode().UnloadsOthers)
        _scenesPreloader->UnLoadPreLoadedScene();
    if (!co_await Load(token))
        co_return LeadBack();
    if (Mode().Camera == View::Default)
        _cameraService->Reset();
    if (Mode().Camera == View::Map)
        _cameraService->SetCameraSizeForMap();
    GameModeMachine().SetupNewToken();
    if (Mode().IsReady == Ready::BeforeItBegins)
        co_await WaitForInitialization(token);
    const Task<> beginning = GameModeMachine().EnterBootstrapState();
    if (beginning.HasFailed())
        beginning.Result();
    LeadBackAfterFailure(beginning, token);
    if (Mode().IsReady == Ready::AfterItBegan)
        co_await WaitForInitialization(token);
    if (Mode().HidesCover)
        _loadingScreen->FastHide();
}

Task<bool> GameModeState::Load(CancellationToken token) {
    const Task<> load = _scenesPreloader->WaitForSceneLoad(Mode().SceneName);
    try {
        co_await load.Under(token);
        co_return true;
    } catch (const Cancelled&) {
        token.ThrowIfCancelled();
        Log::Gameplay::Info("{} has nothing to show any more", Mode().SceneName);
        co_return false;
    }
}

Task<> GameModeState::WaitForInitialization(CancellationToken token) {
    co_await _gameModesService->WaitForInitializationOf(Mode().LoadState, token);
    _gameModesService->OnGameSceneInitialized().Raise(Mode().SceneName);
}

Task<> GameModeState::Exit(CancellationToken) {
    _lostErrors = {};
    if (Mode().TweensAtExit)
        Tweens::KillAll(*Mode().TweensAtExit);
    if (Mode().ResetsCameraAtExit)
        _cameraService->Reset();
    if (Mode().CleansUpAtExit && _gameModesService->Of(Mode().LoadState))
        GameModeMachine().EnterCleanupState();
    return _scenesPreloader->UnloadScene(Mode().SceneName);
}

}
