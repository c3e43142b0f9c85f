#pragma once

#include "driver/Driver.hpp"
#include "engine/scopes/Scope.hpp"

namespace Cardkeep {

// All features of the game, by the alphabet of their folders. The build writes these from the game_feature
// lines of their CMake files.
void InstallFeatures(engine::Scope& scope);
void AddFeatures();
void AddFeatureCommands(Driving::Driver& driver, const std::function<engine::Scope&()>& project);

}
