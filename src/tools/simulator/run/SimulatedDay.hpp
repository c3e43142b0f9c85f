#pragma once

#include "tools/simulator/run/PurseBook.hpp"

#include <vector>

namespace Tools {

// The pace of the game: what a day has brought, and what the player had in its evening.
struct SimulatedDay {
    int Hands = 0;
    int Kingdom = 0;
    bool IsAllBuilt = false; // in the last kingdom, so that nothing is left to build
    std::int64_t Crowns = 0, Coins = 0, Energy = 0;
    // By currency, then by what has given or taken it.
    std::map<std::string, std::map<std::string, std::int64_t>> Changes;

    std::int64_t Upgrades() const;
    std::int64_t Won(const std::string& currency) const;
};

// One line a day, then when each kingdom was reached, and the longest wait for something to build.
std::string CurveText(const std::vector<SimulatedDay>& days);

}
