#include "features/minislot/panel/MiniSlotAutoSpinRunner.hpp"

#include "engine/ui/LastTap.hpp"

namespace Features::MiniSlot {

using namespace engine;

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

Task<> MiniSlotAutoSpinRunner::Click() {
    if (_isAutoSpinEnabled) {
        DisableAutoSpin();
        co_return;
    }
    _pressTask.Start();
    _haste->Hurry();
    const auto panel = _panelService->GetOpenedPanel<MiniSlotGamePanel>();
    const auto isReady = [panel] { return panel && panel->SpinButtonView->IsReady(); };
    if (panel->Reel->IsEndInSight() && co_await LastTap::Current().Wait(isReady))
        SpinWanted.Raise();
}

void MiniSlotAutoSpinRunner::SetEnabled(bool isEnabled) {
    _isAutoSpinEnabled = isEnabled;
    ShowState();
    if (isEnabled)
        SpinWanted.Raise();
}

void MiniSlotAutoSpinRunner::ShowState() {
    const auto& presenter =
        _panelService->GetPanelPresenter<MiniSlotGamePanelPresenter>(Global::PanelName::MiniSlotGamePanel);
    if (presenter.Panel())
        presenter.Panel()->SpinButtonView->ChangeViewSpinButton(_isAutoSpinEnabled,
                                                                presenter.IsBonusGameShown());
}

}
