#include "ui/panels/PanelPresentersService.hpp"

#include "ui/panels/IPanelPresenterLogic.hpp"

namespace Ui {

using namespace engine;

IPanelPresenterLogic& PanelPresentersService::GetLogic(Global::PanelName panelName) {
    if (!_presenters.contains(panelName))
        Add(panelName, *_container);
    return *_presenters.at(panelName);
}

void PanelPresentersService::Add(Global::PanelName panelName, Scope& scope) {
    _presenters.insert_or_assign(panelName, _factory->Create(panelName, scope));
}

}
