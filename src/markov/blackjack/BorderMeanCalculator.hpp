#pragma once

#include "engine/reflection/Reflection.hpp"
#include "engine/scopes/Inject.hpp"

namespace Markov {

class BlackJackMarkovChain;
struct BlackJackMarkovProcessData;

// What one staked energy brings on average, and the variance of that.
struct MeanBorderData {
    double Mean = 0;
    double Variation = 0;
};
BOOST_DESCRIBE_STRUCT(MeanBorderData, (), (Mean, Variation))

struct BalanceBlackJackBorderConfiguration {
    // From the first kingdom on; the last one also counts for all later kingdoms.
    std::vector<MeanBorderData> MeanBorderArrayData;

    const MeanBorderData& OfKingdom(int number) const;
};
BOOST_DESCRIBE_STRUCT(BalanceBlackJackBorderConfiguration, (), (MeanBorderArrayData))

// Keeps bonuses inside a budget: together with all that was paid before, a bonus must not be worth more than
// nine of ten players get for the energy staked.
class BorderMeanCalculator final : public engine::Object {
public:
    bool TryPlayNode(double currencyWithMultiplier, const MeanBorderData& meanBorderData) const;

private:
    engine::Inject<BlackJackMarkovProcessData> _blackJackMarkovProcessData;
    engine::Inject<BlackJackMarkovChain> _blackJackMarkovChain;
};

}
