#pragma once

#include "driver/Driver.hpp"
#include "engine/scopes/Scope.hpp"

namespace Features::Boosters {

// "booster" tells which ones run, and gives one as a reward does. The scope is the running game's.
void AddBoosterCommands(Driving::Driver& driver, std::function<engine::Scope&()> project);

}
