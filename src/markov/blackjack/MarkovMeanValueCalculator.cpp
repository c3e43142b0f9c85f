/*
 * Draws a rare event with a chance that rises exponentially with each miss and reaches 1 at the
 * configured maximum. UpdateScalingFactor searches for the steepness that gives the wanted
 * average; CanUseAction draws with it and keeps the count. The update has to come first: with the
 * initial zeros the chance would be exp(0) = 1.
 */
#include "markov/blackjack/MarkovMeanValueCalculator.hpp"

#include "engine/random/Random.hpp"
#include "logging/Log.hpp"

#include <cmath>

namespace Markov {

namespace {

// Nobody plays so many hands for one combination, and the search for the factor walks through all of them.
constexpr int highestMaximum = 100'000;

double ChanceOf(int attempt, int maxCards, double factor) { return std::exp(factor * (attempt - maxCards)); }

// Weighs each attempt by the chance that it brings the first success. With a maximum of 2 and a
// factor of 1 the chances are 0.37 and 1, so the average is 0.37 + 2 * 0.63 = 1.63.
double AverageAttempts(int maxCards, double factor) {
    double stillOpen = 1, weighted = 0, total = 0;
    for (int attempt = 1; attempt <= maxCards; ++attempt) {
        const double chance = ChanceOf(attempt, maxCards, factor);
        weighted += attempt * stillOpen * chance;
        total += stillOpen * chance;
        stillOpen *= 1 - chance;
    }
    return weighted / total;
}

}

MarkovMeanValueCalculator::Scaling MarkovMeanValueCalculator::GetScalingFactor(int averageCards,
                                                                               int maxCards) {
    // Halving works because a larger factor makes early hits rarer and so raises the average. For
    // an average of 2 and a maximum of 3, factor 1 gives about 2.41, so high becomes 1 and 0.5 is
    // tried next.
    double low = 0, high = 1000, factor = 1;
    for (;;) {
        // A maximum of 0 makes this NaN, which passes the test below and ends the search at once.
        const double average = AverageAttempts(maxCards, factor);
        if (!(average > averageCards) && !(average < averageCards))
            return {factor, average};
        (average > averageCards ? high : low) = factor;
        const double next = (low + high) / 2;
        // Ends the search when the midpoint no longer moves, since the exact average may never be
        // hit.
        if (next == factor)
            return {factor, average};
        factor = next;
    }
}

void MarkovMeanValueCalculator::UpdateScalingFactor(const MeanChances& chances, bool isLucky) {
    MeanChanceConfiguration chosen = isLucky ? chances.Lucky : chances.NoLucky;
    // Capped before the comparison, so that a larger maximum also matches the stored one and isn't
    // searched for again each hand.
    chosen.MaxCardsForCombination = std::min(chosen.MaxCardsForCombination, highestMaximum);
    if (chosen == _meanChanceConfiguration)
        return; // finding the factor takes longer than all the rest of a hand
    _meanChanceConfiguration = chosen;
    _scalingFactor = GetScalingFactor(chosen.AverageCards, chosen.MaxCardsForCombination).Factor;
}

bool MarkovMeanValueCalculator::CanUseAction() {
    ++_actionCounter;
    Log::Balance::Debug("{0} ACTION COUNTER | {1} SCALING FACTOR", _actionCounter, _scalingFactor);
    const double chance =
        ChanceOf(_actionCounter, _meanChanceConfiguration.MaxCardsForCombination, _scalingFactor);
    const bool isDrawn = engine::Random::Shared().Fraction() < chance;
    if (isDrawn)
        _actionCounter = 0;
    return isDrawn;
}

}
