#pragma once

#include "engine/scopes/Scope.hpp"

namespace Rewards {

// Gives the give-out its window.
void InstallRewardsShow(engine::Scope& scope);

}
