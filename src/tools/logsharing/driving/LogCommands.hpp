#pragma once

#include "driver/Driver.hpp"
#include "engine/scopes/Scope.hpp"

namespace Tools {

// "sharelog" sends the log to the testers' channel.
void AddLogCommands(Driving::Driver& driver, std::function<engine::Scope&()> project);

}
