#include "features/autobattle/battle/AutoBattleCombinationDropper.hpp"

#include "foundation/collections/CollectionExtensions.hpp"
#include "logging/Log.hpp"

namespace Features::AutoBattle {

using Foundation::CollectionExtensions;
using Foundation::RandomExtensions;

std::vector<AutoBattleCardType> AutoBattleCombinationDropper::Deal() {
    const bool isRare = CanDropRareCombination();
    auto cards = GetCombinations(isRare ? _config->RareCombinations : _config->CommonCombination);
    CollectionExtensions::Shuffle(cards);
    return cards;
}

bool AutoBattleCombinationDropper::CanDropRareCombination() {
    const int deal = ++_dropCardsCounter;
    const double chance = std::exp(_scalingFactor * (deal - _config->MaxCardsForCombination));
    if (RandomExtensions::GetRandom(0.f, 1.f) >= chance && deal < _config->MaxCardsForCombination)
        return false;
    _dropCardsCounter = 0;
    return true;
}

const std::vector<AutoBattleCardType>&
AutoBattleCombinationDropper::GetCombinations(const std::vector<Combination>& combinations) {
    if (combinations.empty())
        throw std::invalid_argument("Can't get common combination by random");
    const float drawn = RandomExtensions::GetRandom(0.f, 1.f);
    float sum = 0;
    for (const Combination& combination : combinations)
        if (drawn <= (sum += combination.Chance))
            return combination.CommonCombinationCards;
    return combinations.back().CommonCombinationCards; // the chances were rounded to a little less than 1
}

double AutoBattleCombinationDropper::GetScalingFactor(int average, int maximum) {
    const auto meanOf = [maximum](double factor) {
        double none = 1, mean = 0, sum = 0;
        for (int deal = 1; deal <= maximum; ++deal) {
            const double chance = std::exp(factor * (deal - maximum));
            mean += chance * none * deal;
            sum += chance * none;
            none *= 1 - chance;
        }
        return mean / sum;
    };
    double low = 0, high = 1000, factor = 1;
    while (true) {
        const double mean = meanOf(factor);
        double next = factor;
        if (mean > average) {
            next = (low + factor) / 2;
            high = factor;
        } else if (mean < average) {
            next = (high + factor) / 2;
            low = factor;
        }
        if (next == factor)
            return factor;
        factor = next;
    }
}

}
