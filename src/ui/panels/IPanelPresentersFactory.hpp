#pragma once

#include "ui/panels/IPanelPresenterLogic.hpp"

namespace Ui {

class IPanelPresentersFactory {
public:
    virtual ~IPanelPresentersFactory() = default;
    // With the services of the scope. A panel without a presenter of its own gets a silent one.
    virtual engine::Share<IPanelPresenterLogic> Create(Global::PanelName panelName, engine::Scope& scope) = 0;
};

}
