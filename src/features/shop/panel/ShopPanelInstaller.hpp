#pragma once

#include "engine/scopes/Scope.hpp"

namespace Features::Shop {

void InstallShopPanel(engine::Scope& scope);
// Makes the shop's panel known to templates and to the panel service.
void AddShopPanels();

}
