#pragma once

#include "engine/scopes/Scope.hpp"

namespace Rewards {

// Binds the player's purse and all that fills it, and adds the tables that these read. Once started, in this
// order: IGlobalRewardsService::Initialize, Wallet::Initialize, and IShieldsService::Initialize when the
// advancement cards are there.
void InstallRewards(engine::Scope& scope);

}
