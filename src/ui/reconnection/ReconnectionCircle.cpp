#include "ui/reconnection/ReconnectionCircle.hpp"

#include "boot/assets/AssetReference.hpp"
#include "engine/tasks/Task.hpp"
#include "ui/panels/PanelName.hpp"
#include "ui/reconnection/ReconnectionCirclePanel.hpp"

namespace Ui {

using namespace engine;
using Global::PanelName;

void ReconnectionCircle::Show() {
    if (!std::exchange(_isWanted, true))
        Open();
}

void ReconnectionCircle::Hide() {
    if (std::exchange(_isWanted, false))
        _panelService->HidePanelForce(PanelName::ReconnectionCircle);
}

Task<> ReconnectionCircle::Open() {
    co_await _panelService->OpenPanelWithPresenter<ReconnectionCirclePanelPresenter>(
        PanelName::ReconnectionCircle);
    if (!_isWanted)
        co_await _panelService->HidePanelForce(PanelName::ReconnectionCircle);
}

}
