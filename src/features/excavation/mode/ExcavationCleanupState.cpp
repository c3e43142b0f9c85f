/*
 * Hides the mode's panel and disables the scene's components, all before the task is returned. A
 * panel that is not there only skips the first step.
 */
#include "features/excavation/mode/ExcavationCleanupState.hpp"

namespace Features::Excavation {

using namespace engine;
using Global::PanelName;

Task<> ExcavationCleanupState::Enter(CancellationToken) {
    if (const auto panel = _panelService->GetPanel(PanelName::ExcavationGamePanel))
        panel->Holder().OutliveScene(); // it is there until the end of the frame
    _panelService->HidePanelForce(PanelName::ExcavationGamePanel);
    _sceneService->GameSceneComponentsProvider().DisableScene();
    return {};
}

}
