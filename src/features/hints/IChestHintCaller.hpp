#pragma once

#include "rewards/kinds/MainRewardType.hpp"

#include <optional>

namespace Features::Hints {

// A component that tells what may be in a chest when its view is tapped. The view says which chest it shows.
class IChestHintCaller {
public:
    virtual ~IChestHintCaller() = default;
    // Without a kingdom, it will be filled for the player's present one.
    virtual void SetChest(Rewards::MainRewardType chestType, std::optional<int> kingdom) = 0;
};

}
