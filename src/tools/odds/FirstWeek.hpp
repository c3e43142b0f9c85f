#pragma once

#include "tools/odds/SimulatedTable.hpp"

#include <string>

namespace Tools {

// What a new player reaches in his first days. He comes four times a day, plays all his energy at the lowest
// bet and builds whatever he can pay.
class FirstWeek {
public:
    struct Day {
        int Hands = 0;
        std::int64_t Coins = 0;
        int Upgrades = 0;
        int Kingdom = 1; // in the evening
    };

    FirstWeek();

    const std::vector<Day>& Days() const { return _days; }
    std::string Text() const;

private:
    void PlaySession();
    void Build();
    void FinishKingdom();
    void UpdateLevels();
    void WaitHours(int hours);
    void OpenKingdom();

    SimulatedTable _table{{}};
    std::vector<Day> _days;
    int _energy = 0;
    std::int64_t _coins = 0;
    int _crowns = 1;
    int _lucky = 0;
    int _minutesToRefill = 0;
    int _energyForTimer = 0, _maxEnergy = 0;
    // The prices of the kingdom's next levels, the cheapest first.
    std::vector<std::int64_t> _prices;
};

}
