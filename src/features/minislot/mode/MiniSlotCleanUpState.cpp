#include "features/minislot/mode/MiniSlotCleanUpState.hpp"

namespace Features::MiniSlot {

using namespace engine;
using Global::PanelName;

Task<> MiniSlotCleanUpState::Enter(CancellationToken) {
    _autoSpinRunner->Cleanup();
    _shownSpin->Haste = nullptr;
    if (const auto panel = _panelService->GetPanel(PanelName::MiniSlotGamePanel))
        panel->Holder().OutliveScene(); // it is there until the end of the frame
    _panelService->HidePanelForce(PanelName::MiniSlotGamePanel);
    _sceneService->GameSceneComponentsProvider().DisableScene();
    return {};
}

}
