#pragma once

#include "balance/TableContainer.hpp"
#include "engine/reflection/Describe.hpp"

#include <cstdint>

namespace Features::MiniGames {

// From which balance on a bet can be chosen.
struct BetStep {
    int Threshold = 0;
    int Multiplier = 1; // the bet
};
BOOST_DESCRIBE_STRUCT(BetStep, (), (Threshold, Multiplier))

// The bets of a game that is paid with a currency of its own, from the lowest on. Each game names its table.
class BetSteps : public Balance::TableContainer<BetStep> {
public:
    using TableContainer::TableContainer;

    // 1 without any step. A step beyond the table counts as the last one.
    int BetOf(int step) const;
    // The next step that the balance reaches; the first one behind the last.
    int StepUp(int step, std::int64_t balance) const;
    // A lower one when the balance no longer pays this one; never a higher one.
    int Fit(int step, std::int64_t balance) const;
    // Whether it is the highest that the balance reaches, unless that is one of the lowest two.
    bool IsMaxBet(int step, std::int64_t balance) const;

private:
    int Clamp(int step) const;
    bool IsReached(int step, std::int64_t balance) const {
        return balance >= Rows().at(std::size_t(step)).Threshold;
    }
};

}
