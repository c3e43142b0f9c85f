#pragma once

#include "features/raids/FakePlayer.hpp"

#include <vector>

namespace Features::Raids {

// One opponent as a raid sees him.
struct FakeAttackSetup {
    FakePlayer FakeEnemy;
    int BiomeNumber = 0;
    std::vector<int> buildingLevels;
    std::vector<bool> isBroken;
    bool ShowView = true;
};

}
