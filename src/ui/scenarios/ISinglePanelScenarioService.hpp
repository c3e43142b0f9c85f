#pragma once

#include "engine/tasks/Task.hpp"
#include "ui/panels/PanelName.hpp"

namespace Ui {

// Shows a window, waits until the player is done with it and closes it. One window leads; those that are
// asked for meanwhile come on top of it.
class ISinglePanelScenarioService {
public:
    virtual ~ISinglePanelScenarioService() = default;
    // For the player's taps: refused while the game doesn't want to be interrupted.
    virtual engine::Task<> OpenPanel(Global::PanelName panelName) = 0;
    // For what the game itself shows.
    virtual engine::Task<> OpenPanelWithoutInputCheck(Global::PanelName panelName) = 0;
    // Until no such window is left, and what they have given was shown.
    virtual engine::Task<> WaitForLast(engine::CancellationToken token) = 0;
};

}
