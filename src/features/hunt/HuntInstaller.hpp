#pragma once

#include "engine/scopes/Scope.hpp"

namespace Features::Hunt {

// What outlives the single hunts.
void InstallHunt(engine::Scope& scope);
// Makes the mode known, with its scene, its panel and their components.
void AddHunt();

}
