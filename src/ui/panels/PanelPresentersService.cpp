/*
 * Keeps one presenter per panel name, made in a given scope by Add or on demand by GetLogic.
 */
#include "ui/panels/PanelPresentersService.hpp"

#include "ui/panels/IPanelPresenterLogic.hpp"

namespace Ui {

using namespace engine;

IPanelPresenterLogic& PanelPresentersService::GetLogic(Global::PanelName panelName) {
    if (!_presenters.Contains(panelName))
        _presenters.Keep(panelName, _factory->Create(panelName, *_container));
    return **_presenters.Find(panelName);
}

Subscription PanelPresentersService::Add(Global::PanelName panelName, Scope& scope) {
    // Takes away an earlier presenter of this name, also one that GetLogic made on demand.
    _presenters.Remove(panelName);
    return _presenters.Add(panelName, _factory->Create(panelName, scope));
}

}
