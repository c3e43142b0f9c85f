#pragma once

#include "engine/scopes/Scope.hpp"
#include "rewards/model/RewardBase.hpp"
#include "tools/year/Purse.hpp"

namespace Tools {

// What rewards bring to the purse.
Purse WorthOf(const Rewards::RewardsList& rewards);

// Of the player's buildings in all kingdoms; each has brought a crown.
std::int64_t CountFloors(engine::Scope& game);

// His album and what he has collected in running events.
Purse BelongingsOf(engine::Scope& game);

// What he has won in running events and will get when he leaves them or they end, each under the beginning of
// the names that the rewards have then.
std::map<std::string, Purse> BagsOf(engine::Scope& game);

}
