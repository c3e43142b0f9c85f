#pragma once

#include "engine/tasks/Task.hpp"
#include "ui/PanelName.hpp"

namespace Ui {

// Opens modal panels, one at a time. Each call ends when its panel has closed.
class ISinglePanelScenarioService {
public:
    virtual ~ISinglePanelScenarioService() = default;
    // For taps of the player: refused while a hand is being played.
    virtual engine::Task<> OpenPanel(PanelName panelName) = 0;
    virtual engine::Task<> OpenPanelWithoutInputCheck(PanelName panelName) = 0;
};

}
