#pragma once

#include "features/boosters/kinds/BoosterType.hpp"

namespace Features::Hints {

// A component that tells what a booster does when its view is tapped. The view says which booster it shows.
class IBoosterHintCaller {
public:
    virtual ~IBoosterHintCaller() = default;
    virtual void SetBoosterType(Features::Boosters::BoosterType boosterType) = 0;
};

}
