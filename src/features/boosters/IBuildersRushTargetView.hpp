#pragma once

#include "engine/tasks/Task.hpp"

namespace Features::Boosters {

// What the button of a building shows of its discount. The building site looks for it on each of its buttons.
class IBuildersRushTargetView {
public:
    virtual ~IBuildersRushTargetView() = default;
    // Percent.
    virtual void EnableDiscount(int discount) = 0;
    virtual void ForceDestroyView() = 0;
    virtual engine::Task<> DisableDiscount() = 0;
};

}
