#pragma once

#include "engine/scopes/Scope.hpp"

namespace Rewards {

void InstallRewardsReveal(engine::Scope& scope);
// Makes the rewards window known to templates and to the panel service.
void AddRewardsReveal();

}
