#pragma once

#include "tools/odds/SimulatedTable.hpp"

#include <map>
#include <string>

namespace Tools {

// Counts what many hands bring, beside what the graph promises.
class OddsReport {
public:
    // Plays so many hands.
    OddsReport(SimulatedTable& table, int hands);

    struct Line {
        std::string Name;
        std::int64_t Hands = 0;
        // The hands for which it was drawn, since some outcomes leave nothing to draw for others.
        std::int64_t Draws = 0;
        double Chance = 0; // as the graph has it, from 0 to 1

        double Share() const { return Draws ? double(Hands) / double(Draws) : 0; }
    };
    // Bonus pairs, nines, tens, what features have added, then the totals from 16 on.
    std::vector<Line> Lines() const;

    // The longest row of hands without a bonus.
    int LongestWait() const { return _longestWait; }
    // For each energy staked: what the borders of the bonus modes are set from.
    double CoinsMean() const { return _coins / _energy; }
    double CoinsVariation() const;

    std::string Text() const;

private:
    using Result = Features::BlackJack::UniqueResultType;

    std::int64_t Count(Result result) const;

    const SimulatedPlayer _player;
    const std::vector<Markov::RarePair> _rarePairs;
    std::map<Result, std::int64_t> _counts;
    std::int64_t _bonuses = 0;
    std::int64_t _hands = 0;
    int _longestWait = 0;
    double _energy = 0, _coins = 0, _squares = 0;
};

}
