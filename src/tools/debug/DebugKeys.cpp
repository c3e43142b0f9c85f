#include "tools/debug/DebugKeys.hpp"

namespace Tools {

using Global::PanelName;

void DebugKeys::OnText(const std::string& text) {
    if (!Publisher::GameDebugService::DebugEnabled(*_publisherSdk))
        return;
    if ((text == "d" || text == "D") && !_panelService->IsOpen(PanelName::DebugPanel))
        _singlePanelScenarioService->OpenPanelWithoutInputCheck(PanelName::DebugPanel);
    if (text == "p" || text == "P")
        _botsService->ForceAttackDebug();
}

}
