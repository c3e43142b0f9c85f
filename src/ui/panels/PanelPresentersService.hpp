#pragma once

#include "engine/scopes/Inject.hpp"
#include "ui/panels/IPanelPresentersFactory.hpp"
#include "ui/panels/IPanelPresentersService.hpp"

#include <map>

namespace Ui {

class PanelPresentersService final : public engine::Object, public IPanelPresentersService {
public:
    IPanelPresenterLogic& GetLogic(Global::PanelName panelName) override;
    void Add(Global::PanelName panelName, engine::Scope& scope) override;
    void Remove(Global::PanelName panelName) override { _presenters.erase(panelName); }

private:
    engine::Inject<IPanelPresentersFactory> _factory;
    engine::Inject<engine::Scope> _container;
    std::map<Global::PanelName, engine::Share<IPanelPresenterLogic>> _presenters;
};

}
