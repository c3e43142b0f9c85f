#include "boot/entry/EntryPoint.hpp"

namespace Boot {

using Global::PanelName;

void EntryPoint::OnStarted() {
    auto& presenter =
        _panelService->GetPanelPresenter<Ui::GameLoadingPanelPresenter>(PanelName::GameLoadingPanel);
    presenter.Construct(_gameLoadingPanel);
    _panelService->AddOpenedPanel(*_gameLoadingPanel);
    presenter.Initialize();
    _stateMachine->EnterState(GlobalState::BootstrapState);
}

}
