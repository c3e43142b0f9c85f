#pragma once

#include "engine/scopes/Scope.hpp"

namespace Features::Player {

// Binds the player's profile and statistics.
void InstallPlayer(engine::Scope& scope);
// Makes the panels and the views of the player known.
void AddPlayerPanels();

}
