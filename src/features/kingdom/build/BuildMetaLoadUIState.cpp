#include "features/kingdom/build/BuildMetaLoadUIState.hpp"

#include "features/kingdom/build/BuildMetaGamePanelPresenter.hpp"
#include "features/kingdom/build/BuildMetaResolveGameLoopState.hpp"

namespace Features::Kingdom {

using namespace engine;

Task<> BuildMetaLoadUIState::Enter(CancellationToken token) {
    const auto panel = co_await _panelService->OpenPanelWithPresenter<BuildMetaGamePanelPresenter>(
        Global::PanelName::BuildMetaGamePanel);
    _loadingScreen->FastHide();
    _sceneService->GameSceneComponentsProvider().PlayOpening(StateMachine().CancellationToken());
    panel->PlayOpening();
    co_await EnterNext<BuildMetaResolveGameLoopState>(token);
}

}
