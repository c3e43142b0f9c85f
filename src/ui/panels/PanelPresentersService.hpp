/*
 * Declares the keeper of the presenters, which asks the factory for a presenter and then hands out
 * the same one until its entry is removed or replaced.
 */
#pragma once

#include "engine/base/Registry.hpp"
#include "engine/scopes/Inject.hpp"
#include "ui/panels/IPanelPresentersFactory.hpp"
#include "ui/panels/IPanelPresentersService.hpp"

namespace Ui {

class PanelPresentersService final : public engine::Object, public IPanelPresentersService {
public:
    IPanelPresenterLogic& GetLogic(Global::PanelName panelName) override;
    engine::Subscription Add(Global::PanelName panelName, engine::Scope& scope) override;

private:
    engine::Inject<IPanelPresentersFactory> _factory;
    // For presenters that GetLogic makes; Add uses the scope it is given.
    engine::Inject<engine::Scope> _container;
    engine::Registry<Global::PanelName, engine::Share<IPanelPresenterLogic>> _presenters;
};

}
