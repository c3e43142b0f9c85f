#pragma once

#include "engine/scopes/Scope.hpp"

namespace Cardkeep {

// Binds every service that lives as long as the game, but for the way to the server.
void InstallProject(engine::Scope& scope);
// Makes all components, panels, tables and scenes of the game known. Once a program.
void AddGameContent();

}
