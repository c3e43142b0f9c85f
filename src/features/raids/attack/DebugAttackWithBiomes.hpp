#pragma once

#include "engine/base/Object.hpp"

namespace Features::Raids {

// What testers want of the next attacks.
struct DebugAttackWithBiomes final : engine::Object {
    // The next attack leads to this kingdom, with all its buildings at this level.
    bool IsActiveDebug = false;
    int IndexBiome = 1;
    int LevelsBuildings = 0;
    // Every attack hits all buildings at once.
    bool IsArmageddon = false;
};

}
