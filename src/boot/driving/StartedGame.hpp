#pragma once

#include "engine/scopes/Scope.hpp"

namespace Boot {

// The game's services for a command that needs the windows and modes; a DriveError while the game starts.
engine::Scope& StartedGame(engine::Scope& project);

}
