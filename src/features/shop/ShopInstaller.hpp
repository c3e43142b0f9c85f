#pragma once

#include "engine/scopes/Scope.hpp"

namespace Features::Shop {

// Binds what the shop sells, and what has been bought there.
void InstallShop(engine::Scope& scope);

}
