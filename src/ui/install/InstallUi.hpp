#pragma once

#include "engine/scopes/Scope.hpp"

namespace Ui {

// Binds everything that opens, closes and covers screens.
void InstallUi(engine::Scope& scope);
// Makes the panels that belong to no feature known to templates and to the panel service.
void AddUiPanels();

}
