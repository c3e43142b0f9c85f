#include "boot/flow/LoadBlackJackState.hpp"

#include "engine/animation/Tween.hpp"
#include "features/raids/IBotsNewsNotifierService.hpp"

namespace Boot {

using namespace engine;
using Global::PanelName;

Task<> LoadBlackJackState::Enter(CancellationToken) {
    _cameraService->Reset();
    GameModeMachine().SetupNewToken();
    return GameModeMachine().EnterBootstrapState();
}

Task<> LoadBlackJackState::Exit(CancellationToken) {
    Tweens::KillAll(Killing::Complete);
    if (auto* notifier = _container->Find<Features::Raids::IBotsNewsNotifierService>())
        notifier->CancelNotification();
    GameModeMachine().EnterCleanupState();
    return {};
}

Task<> LoadBuildMetaState::Enter(CancellationToken token) {
    _unloadSceneTask = _scenesPreloader->UnLoadPreLoadedScene();
    _cameraService->Reset();
    GameModeMachine().SetupNewToken();
    return LeadBackAfterFailure(GameModeMachine().EnterBootstrapState(), token);
}

Task<> LoadBuildMetaState::Exit(CancellationToken) {
    Tweens::KillAll(Killing::Complete);
    GameModeMachine().EnterCleanupState();
    return _unloadSceneTask;
}

Task<> LoadBuildMetaTutorialState::Enter(CancellationToken token) {
    co_await _panelService->OpenPanelWithPresenter<Ui::IPanelPresenterLogic>(PanelName::CommonPanel);
    co_await LoadBuildMetaState::Enter(token);
}

}
