#pragma once

#include "engine/reflection/Reflection.hpp"

namespace Markov {

// How often something rare happens: once in so many hands on average, and after the maximum for certain.
struct MeanChanceConfiguration {
    int AverageCards = 1;
    int MaxCardsForCombination = 1;

    bool operator==(const MeanChanceConfiguration&) const = default;
};
BOOST_DESCRIBE_STRUCT(MeanChanceConfiguration, (), (AverageCards, MaxCardsForCombination))

struct MeanChances {
    MeanChanceConfiguration Lucky;
    MeanChanceConfiguration NoLucky;
};
BOOST_DESCRIBE_STRUCT(MeanChances, (), (Lucky, NoLucky))

// Draws something rare with a chance that grows after every miss, so that bad luck has an end.
class MarkovMeanValueCalculator {
public:
    struct Scaling {
        double Factor;
        double AverageAttempts;
    };
    // The factor with which the first success comes after so many attempts on average.
    static Scaling GetScalingFactor(int averageCards, int maxCards);

    // Keeps count of the attempts, whichever chances hold.
    void UpdateScalingFactor(const MeanChances& chances, bool isLucky);
    bool CanUseAction();
    // Attempts since the last success.
    int ActionCounter() const { return _actionCounter; }

private:
    MeanChanceConfiguration _meanChanceConfiguration{0, 0};
    int _actionCounter = 0;
    double _scalingFactor = 0;
};

}
