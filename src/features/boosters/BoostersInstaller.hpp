#pragma once

#include "engine/scopes/Scope.hpp"

namespace Features::Boosters {

void InstallBoosters(engine::Scope& scope);
void AddBoosters();

}
