#include "boot/flow/LoadBlackJackState.hpp"

#include "engine/animation/Tween.hpp"
#include "features/raids/IBotsNewsNotifierService.hpp"

namespace Boot {

using namespace engine;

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

}
