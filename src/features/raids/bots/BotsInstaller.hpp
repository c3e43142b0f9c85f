#pragma once

#include "engine/scopes/Scope.hpp"

namespace Features::Raids {

// Binds the bots and the news of their attacks.
void InstallBots(engine::Scope& scope);

}
