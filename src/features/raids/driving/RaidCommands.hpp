#pragma once

#include "driver/Driver.hpp"
#include "engine/scopes/Scope.hpp"

namespace Features::Raids {

// "jacks" and "queens" let the next hand lead into a raid, "bots" lets somebody attack the player. The scope
// is the running game's.
void AddRaidCommands(Driving::Driver& driver, std::function<engine::Scope&()> project);

}
