#pragma once

#include "rewards/model/RewardBase.hpp"

#include <string>

namespace Features::Collections {

// "[coin] 2.5M  [energy] 150": what the album gives, in one line of text.
std::string RewardsText(const Rewards::RewardsList& rewards);

}
