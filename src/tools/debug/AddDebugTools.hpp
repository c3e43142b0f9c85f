#pragma once

#include "engine/scopes/Scope.hpp"

namespace Tools {

// The debug panel and its keys, which are there in every build and answer testers only.
void InstallDebugTools(engine::Scope& scope);
void AddDebugTools();

}
