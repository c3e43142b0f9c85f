#pragma once

#include "driver/Driver.hpp"
#include "engine/scopes/Scope.hpp"

namespace Features::Hunt {

// "kings" lets the next hand open a hunt. The scope is the running game's.
void AddHuntCommands(Driving::Driver& driver, std::function<engine::Scope&()> project);

}
