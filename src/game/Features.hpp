#pragma once

#include "engine/scopes/Scope.hpp"

namespace Cardkeep {

// All features of the game, by the alphabet of their folders. The build writes both from the game_feature
// lines of their CMake files.
void InstallFeatures(engine::Scope& scope);
void AddFeatures();

}
