#pragma once

#include "rewards/model/RewardBase.hpp"

namespace Rewards {

// Stands for a stored reward that this version of the game can't read, and is stored as the same text again:
// a later version gives it to the player.
struct UnreadReward final : RewardClass<UnreadReward> {
    std::string Text;
};
BOOST_DESCRIBE_STRUCT(UnreadReward, (), (Text))

}
