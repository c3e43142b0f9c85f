#pragma once

#include "driver/Driver.hpp"
#include "engine/scopes/Scope.hpp"

namespace Tools {

// Whatever the debug panel offers, without the panel.
void AddDebugCommands(Driving::Driver& driver, std::function<engine::Scope&()> project);

}
