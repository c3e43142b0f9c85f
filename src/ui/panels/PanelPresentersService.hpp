#pragma once

#include "engine/scopes/Inject.hpp"
#include "ui/panels/PanelPresentersFactory.hpp"

#include <map>

namespace Ui {

// Keeps one presenter for each kind of panel.
class IPanelPresentersService {
public:
    virtual ~IPanelPresentersService() = default;
    // Made with the project's services when nobody has registered it.
    virtual IPanelPresenterLogic& GetLogic(Global::PanelName panelName) = 0;
    // Makes the presenter now, in place of an earlier one.
    virtual void Add(Global::PanelName panelName, engine::Scope& scope) = 0;
    virtual void Remove(Global::PanelName panelName) = 0;
};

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
