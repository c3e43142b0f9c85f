#pragma once

#include "engine/scopes/Scope.hpp"

namespace Rewards {

// Binds who makes views of rewards for others.
void InstallRewardViews(engine::Scope& scope);
// Makes the views known to templates, and the table of their sizes to the balance.
void AddRewardViews();

}
