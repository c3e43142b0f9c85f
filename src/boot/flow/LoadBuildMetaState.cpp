#include "boot/flow/LoadBuildMetaState.hpp"

#include "engine/animation/Tween.hpp"
#include "engine/drawing/Sprites.hpp"

namespace Boot {

using namespace engine;

Task<> LoadBuildMetaState::Enter(CancellationToken token) {
    _lostErrors = LeadBackAfterLostErrors(token);
    Sprites::ForgetUnseen();
    _unloadSceneTask = _scenesPreloader->UnLoadPreLoadedScene();
    _cameraService->Reset();
    GameModeMachine().SetupNewToken();
    return LeadBackAfterFailure(GameModeMachine().EnterBootstrapState(), token);
}

Task<> LoadBuildMetaState::Exit(CancellationToken) {
    _lostErrors = {};
    Tweens::KillAll(Killing::Complete);
    GameModeMachine().EnterCleanupState();
    return _unloadSceneTask;
}

}
