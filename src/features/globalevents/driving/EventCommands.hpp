#pragma once

#include "driver/Driver.hpp"
#include "engine/scopes/Scope.hpp"

namespace Features::GlobalEvents {

// "event" starts and ends runs by name, whatever the calendar has. The scope is the running game's.
void AddEventCommands(Driving::Driver& driver, std::function<engine::Scope&()> project);

}
