#include "tools/debug/DebugViews.hpp"

namespace Tools {

using Global::PanelName;

void DebugViews::OnStarted() {
    _subscriptions +=
        _panelService->PanelOpened().Subscribe([this](PanelName panelName) { AddTo(panelName); });
    AddTo(PanelName::GameLoadingPanel); // it was there first
}

void DebugViews::AddTo(PanelName panelName) {
    const auto view = _config->Views.find(panelName);
    const auto panel = _panelService->GetPanel(panelName);
    if (panel && view != _config->Views.end() && Publisher::GameDebugService::DebugEnabled(*_publisherSdk))
        view->second.Instantiate(panel->Holder());
}

}
