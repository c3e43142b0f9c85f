/*
 * Declares the factory that makes a panel's presenter in the scope its caller gives.
 */
#pragma once

#include "ui/panels/IPanelPresentersFactory.hpp"

namespace Ui {

class PanelPresentersFactory final : public engine::Object, public IPanelPresentersFactory {
public:
    engine::Share<IPanelPresenterLogic> Create(Global::PanelName panelName, engine::Scope& scope) override;
};

}
