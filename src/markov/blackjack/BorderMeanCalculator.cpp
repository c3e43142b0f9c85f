#include "markov/blackjack/BorderMeanCalculator.hpp"

#include "logging/Log.hpp"
#include "markov/blackjack/BlackJackMarkovChain.hpp"

#include <algorithm>
#include <cmath>

namespace Markov {

namespace {

// Below it lie nine tenths of a normal distribution.
constexpr double BORDER_CONST = 1.2815515995025635;

}

const MeanBorderData& BalanceBlackJackBorderConfiguration::OfKingdom(int number) const {
    if (MeanBorderArrayData.empty())
        throw std::out_of_range("the borders are empty");
    return MeanBorderArrayData[std::min(std::size_t(std::max(number, 1)), MeanBorderArrayData.size()) - 1];
}

bool BorderMeanCalculator::TryPlayNode(double currencyWithMultiplier,
                                       const MeanBorderData& meanBorderData) const {
    const auto energy = double(_blackJackMarkovProcessData->EnergyCap);
    const double expected = meanBorderData.Mean * energy;
    const double spread = std::sqrt(meanBorderData.Variation * energy) * BORDER_CONST;
    Log::Balance::Debug("{0} HEIGHT BORDER | {1} CURRENCY | {2} COIN CAP | {3} ENERGY CAP | {4} LOW BORDER",
                        expected + spread, currencyWithMultiplier, _blackJackMarkovProcessData->CoinCap,
                        energy, expected - spread);
    if (currencyWithMultiplier <= expected + spread || _blackJackMarkovChain->IsImproveActive())
        return true;
    Log::Balance::Debug("REFRESH, MOVE INTO DRAW OR MONEY NODE");
    return false;
}

}
