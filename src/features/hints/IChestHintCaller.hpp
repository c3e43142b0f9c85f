#pragma once

#include "rewards/kinds/MainRewardType.hpp"

namespace Features::Hints {

// A component that tells what may be in a chest when its view is tapped. The view says which chest it shows.
class IChestHintCaller {
public:
    virtual ~IChestHintCaller() = default;
    virtual void SetChestType(Rewards::MainRewardType chestType) = 0;
};

}
