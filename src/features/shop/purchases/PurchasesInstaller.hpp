#pragma once

#include "engine/scopes/Scope.hpp"

namespace Features::Shop {

void InstallPurchases(engine::Scope& scope);
// Makes the purchases' windows known.
void AddPurchases();

}
