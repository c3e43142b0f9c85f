#pragma once

#include "driver/Driver.hpp"
#include "engine/scopes/Scope.hpp"

#include <functional>

namespace Features::Competitions {

void AddCompetitionCommands(Driving::Driver& driver, std::function<engine::Scope&()> project);

}
