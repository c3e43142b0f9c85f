#pragma once

#include "engine/base/Registry.hpp"
#include "engine/scopes/Inject.hpp"
#include "ui/panels/PanelPresentersFactory.hpp"

namespace Ui {

// Keeps one presenter for each kind of panel.
class IPanelPresentersService {
public:
    virtual ~IPanelPresentersService() = default;
    // Made with the project's services when nobody has registered it.
    virtual IPanelPresenterLogic& GetLogic(Global::PanelName panelName) = 0;
    // Makes the presenter now, in place of an earlier one. It goes with the returned value.
    [[nodiscard]] virtual engine::Subscription Add(Global::PanelName panelName, engine::Scope& scope) = 0;
};

class PanelPresentersService final : public engine::Object, public IPanelPresentersService {
public:
    IPanelPresenterLogic& GetLogic(Global::PanelName panelName) override;
    engine::Subscription Add(Global::PanelName panelName, engine::Scope& scope) override;

private:
    engine::Inject<IPanelPresentersFactory> _factory;
    engine::Inject<engine::Scope> _container;
    engine::Registry<Global::PanelName, engine::Share<IPanelPresenterLogic>> _presenters;
};

}
