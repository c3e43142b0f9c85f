#pragma once

#include "engine/scopes/Scope.hpp"

namespace Features::Raids {

// Binds the people whom the player meets.
void InstallOpponents(engine::Scope& scope);

}
