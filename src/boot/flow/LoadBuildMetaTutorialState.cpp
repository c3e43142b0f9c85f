#include "boot/flow/LoadBuildMetaTutorialState.hpp"

namespace Boot {

using namespace engine;
using Global::PanelName;

Task<> LoadBuildMetaTutorialState::Enter(CancellationToken token) {
    if (!_panelService->IsOpen(PanelName::CommonPanel)) // it stays when the island is entered anew
        co_await _panelService->OpenPanelWithPresenter<Ui::IPanelPresenterLogic>(PanelName::CommonPanel);
    co_await _loadingScreen->FastShow(); // the clouds part again when the island is there
    _panelService->HidePanelForce(PanelName::GameLoadingPanel);
    co_await LoadBuildMetaState::Enter(token);
}

}
