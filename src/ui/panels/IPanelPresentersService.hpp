#pragma once

#include "engine/base/Event.hpp"
#include "engine/scopes/Scope.hpp"
#include "ui/panels/IPanelPresenterLogic.hpp"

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

}
