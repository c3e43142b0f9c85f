#include "boot/flow/LoadBuildMetaTutorialState.hpp"

namespace Boot {

using namespace engine;
using Global::PanelName;

Task<> LoadBuildMetaTutorialState::Enter(CancellationToken token) {
    co_await _panelService->OpenPanelWithPresenter<Ui::IPanelPresenterLogic>(PanelName::CommonPanel);
    co_await LoadBuildMetaState::Enter(token);
}

}
