#pragma once

#include "features/raids/FakePlayer.hpp"

#include <functional>
#include <vector>

namespace Features::Raids {

// One opponent as a raid sees him.
struct FakeAttackSetup {
    FakePlayer FakeEnemy;
    // Each call draws a kingdom anew.
    std::function<int()> BiomeNumber;
    std::vector<int> buildingLevels;
    std::vector<bool> isBroken;
    bool ShowView = true;
};

}
