#include "ui/reconnection/ReconnectionService.hpp"

#include "boot/assets/AssetReference.hpp"
#include "ui/loading/GameLoadingPanel.hpp"
#include "ui/reconnection/ReconnectionPanelPresenter.hpp"

namespace Ui {

using namespace engine;
using Global::PanelName;

Task<> ReconnectionService::TryToReconnectFromConnectionLost() {
    if (_flow.IsFinished())
        _flow = AskPlayer();
    return _flow;
}

Task<> ReconnectionService::AskPlayer() {
    const auto presenter = co_await _panelService->OpenPanelWithPresenter<ReconnectionPanelPresenter>(
        PanelName::ReconnectionPanel);
    CheckForOverlayCanvas(*presenter->Panel());
    co_await presenter->WaitForConnection();
    _panelService->HidePanelWithAnimation(PanelName::ReconnectionPanel);
}

void ReconnectionService::CheckForOverlayCanvas(ReconnectionPanel& panel) {
    const auto loadingPanel = _panelService->GetOpenedPanel<GameLoadingPanel>();
    if (!loadingPanel)
        return;
    panel.Holder().SetParent(*loadingPanel->Holder().Parent());
    RectTransform& rect = panel.GetRect();
    rect.SetLocalScale({1, 1, 1});
    rect.SetAnchors({0, 0}, {1, 1});
    rect.SetAnchoredPosition({});
}

}
