#pragma once

#include "engine/scopes/Scope.hpp"

namespace Features::GlobalEvents {

// Binds what runs timed content, and adds both calendars.
void InstallGlobalEvents(engine::Scope& scope);

}
