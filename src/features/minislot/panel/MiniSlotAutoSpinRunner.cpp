#include "features/minislot/panel/MiniSlotAutoSpinRunner.hpp"

namespace Features::MiniSlot {

void MiniSlotAutoSpinRunner::Initialize() {
    const auto panel = _panelService->GetOpenedPanel<MiniSlotGamePanel>();
    _subscriptions += panel->SpinButton->PointerUp.Subscribe([this] { _pressTask.Cancel(); });
    _subscriptions += panel->SpinButton->PointerDown.Subscribe([this] { Click(); });
    _subscriptions += _pressTask.TaskFinished().OnValueChanged([this](bool isFinished) {
        if (isFinished && _spinService->CanSpin())
            SetEnabled(true);
    });
    ShowState();
}

void MiniSlotAutoSpinRunner::Click() {
    if (_isAutoSpinEnabled)
        DisableAutoSpin();
    else
        _pressTask.Start();
}

void MiniSlotAutoSpinRunner::SetEnabled(bool isEnabled) {
    _isAutoSpinEnabled = isEnabled;
    ShowState();
    if (isEnabled)
        Enabled.Raise();
}

void MiniSlotAutoSpinRunner::ShowState() {
    const auto& presenter =
        _panelService->GetPanelPresenter<MiniSlotGamePanelPresenter>(Global::PanelName::MiniSlotGamePanel);
    if (presenter.Panel())
        presenter.Panel()->SpinButtonView->ChangeViewSpinButton(_isAutoSpinEnabled,
                                                                presenter.IsBonusGameShown());
}

}
