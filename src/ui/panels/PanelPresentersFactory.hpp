#pragma once

#include "ui/panels/PanelPresenterTypes.hpp"

namespace Ui {

class IPanelPresentersFactory {
public:
    virtual ~IPanelPresentersFactory() = default;
    // With the services of the scope. A panel without a presenter of its own gets a silent one.
    virtual engine::Share<IPanelPresenterLogic> Create(Global::PanelName panelName, engine::Scope& scope) = 0;
};

class PanelPresentersFactory final : public engine::Object, public IPanelPresentersFactory {
public:
    engine::Share<IPanelPresenterLogic> Create(Global::PanelName panelName, engine::Scope& scope) override;
};

}
