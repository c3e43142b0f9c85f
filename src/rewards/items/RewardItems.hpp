#pragma once

#include "engine/scopes/Scope.hpp"

namespace Rewards {

void InstallRewardItems(engine::Scope& scope);
// Makes what moves the views of rewards known to templates.
void AddRewardItems();

}
