#include "features/kingdom/map/MapState.hpp"

namespace Features::Kingdom {

using namespace engine;
using Global::PanelName;

Task<> MapState::ShowMap(int lastOpened, CancellationToken token) {
    if (_panelService->IsOpen(PanelName::CommonPanel))
        _panelService->GetPanelPresenter(PanelName::CommonPanel).ForceHide();
    Scene().EnableScene();
    co_await Map().Spawn(token);
    Map().EnableBiomesUntilInclude(lastOpened);
}

void MapState::SetCameraHeight(float height) const {
    _cameraService->SetCameraPosition({0, Map().ClampHeight(height, *_cameraService->MainCamera())});
}

Task<> MapState::LeaveForTable() {
    const auto clouds = co_await _loadingScreen->Cover();
    if (_panelService->IsOpen(PanelName::CommonPanel))
        _panelService->GetPanelPresenter(PanelName::CommonPanel).ForceShow();
    co_await _gameStateMachine->EnterState(Boot::GlobalState::LoadDefaultState);
}

}
