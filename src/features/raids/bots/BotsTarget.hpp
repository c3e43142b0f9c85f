#pragma once

#include "features/kingdom/BiomeElementUpgradeData.hpp"
#include "features/raids/BotsNewsData.hpp"

#include <cstdint>

namespace Features::Raids {

// The index of each, with its attacker: once for each level that it has lost.
using BrokenBuildings = std::vector<std::pair<int, std::string>>;

// What bots find at the player's, and what they have taken from it. Any number of attacks is worked out on
// one such copy, each on what the one before has left, and then booked at once.
struct BotsTarget {
    std::int64_t Money = 0;
    std::int64_t Shields = 0;
    std::vector<Kingdom::BiomeElementUpgradeData> Buildings;
    bool IsOwnerAway = false;

    std::int64_t MoneyStolen = 0;
    std::int64_t ShieldsLost = 0;
    BrokenBuildings Broken;
    std::vector<BotsNewsData> News; // of each attack that has taken something
};

}
