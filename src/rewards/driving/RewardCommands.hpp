#pragma once

#include "driver/Driver.hpp"
#include "engine/scopes/Scope.hpp"

namespace Rewards {

// "give" shows any give-out at once. The scope is the running game's.
void AddRewardCommands(Driving::Driver& driver, std::function<engine::Scope&()> project);

}
