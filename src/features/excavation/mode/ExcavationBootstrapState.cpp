/*
 * Brings the mode up: adds its panel, prepares the rules, puts the excavation panel in place of
 * the common one, and passes control to the game loop. The panel is added before it is opened, and
 * opened before its presenter is used.
 */
#include "features/excavation/mode/ExcavationBootstrapState.hpp"

#include "features/excavation/mode/ExcavationGameLoopState.hpp"

namespace Features::Excavation {

using namespace engine;
using Global::PanelName;

Task<> ExcavationBootstrapState::Enter(CancellationToken token) {
    const Boot::AssetReference asset("templates/excavation/ExcavationGamePanel");
    _panel = co_await _panelStorage->Add(
        {PanelName::ExcavationGamePanel, Global::PanelLocation::Default, false, asset}, *_container, token);
    _runtimeService->Prepare();
    _panelService->HidePanelForce(PanelName::CommonPanel);
    _sceneService->GameSceneComponentsProvider().EnableScene();
    co_await _panelService->OpenPanelWithPresenterHidden<ExcavationGamePanelPresenter>(
        PanelName::ExcavationGamePanel);
    // The token may have been cancelled during the waits above; then the panel is not shown and
    // the loop is not entered.
    token.ThrowIfCancelled();
    Presenter().ForceShow();
    StateMachine().ConfirmInitialization();
    co_await StateMachine().EnterState<ExcavationGameLoopState>();
}

}
