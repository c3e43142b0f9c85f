#include "ui/reconnection/ReconnectionService.hpp"

#include "boot/assets/AssetReference.hpp"
#include "engine/tasks/RealSeconds.hpp"
#include "logging/Log.hpp"
#include "ui/loading/GameLoadingPanel.hpp"
#include "ui/reconnection/ReconnectionPanelPresenter.hpp"

namespace Ui {

using namespace engine;
using Global::PanelName;

Task<> ReconnectionService::TryToReconnectFromConnectionLost(BackEnd::Outage outage) {
    if (_flow.IsFinished())
        _flow = AskUntilConnected(outage);
    return _flow;
}

Task<> ReconnectionService::AskUntilConnected(BackEnd::Outage outage) {
    for (const CancellationToken closing = _scope->Token();; co_await RealSeconds(1, closing)) {
        try {
            co_await AskPlayer(outage);
            co_return;
        } catch (const std::exception& error) {
            closing.ThrowIfCancelled();
            // Its panel was closed by something else, for example.
            Log::Network::Warn("The reconnection ended without success, it begins anew: {}", error.what());
        }
    }
}

Task<> ReconnectionService::AskPlayer(BackEnd::Outage outage) {
    const auto presenter = co_await _panelService->OpenPanelWithPresenter<ReconnectionPanelPresenter>(
        PanelName::ReconnectionPanel);
    presenter->Panel()->Tell(outage);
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
