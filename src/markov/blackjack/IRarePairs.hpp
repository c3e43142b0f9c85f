#pragma once

#include "features/blackjack/UniqueResultType.hpp"
#include "markov/blackjack/MarkovMeanValueCalculator.hpp"

#include <vector>

namespace Markov {

struct RarePair {
    Features::BlackJack::UniqueResultType Result{};
    MeanChances Chances;
};

// The pairs that features have added to those of the graph.
class IRarePairs {
public:
    virtual ~IRarePairs() = default;
    virtual std::vector<RarePair> GetRarePairs() const = 0;
};

}
