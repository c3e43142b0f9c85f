#include "features/globalevents/GameContentEntityNotifyView.hpp"

namespace Features::GlobalEvents {

void GameContentEntityNotifyView::Initialize() {
    if (_gameContentEntityNotifyDataProvider->GetNotify().FirstTimeOpenedWindow)
        return;
    _button->SetMark("!");
    _subscriptions += _panelService->PanelOpened().Subscribe(
        [this](Global::PanelName panelName) { OnPanelOpened(panelName); });
}

void GameContentEntityNotifyView::OnPanelOpened(Global::PanelName panelName) {
    if (panelName != _panelName)
        return;
    _subscriptions.Clear();
    _button->SetMark("");
    _gameContentEntityNotifyDataProvider->ConfirmOpenWindow();
}

}
