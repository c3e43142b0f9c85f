#pragma once

#include "engine/scopes/Scope.hpp"

namespace Tools {

// Binds a table that nobody sees: its animations end at once, and what they would signal has happened.
void InstallSilentViews(engine::Scope& scope);

}
