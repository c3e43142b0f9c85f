#pragma once

#include "engine/scopes/Scope.hpp"

namespace Ui {

void InstallMenus(engine::Scope& scope);
// Makes the menu and the panels that it leads to known to templates and to the panel service.
void AddMenuPanels();

}
