#pragma once

#include "engine/config/Config.hpp"
#include "features/autobattle/battle/AutoBattleCards.hpp"

namespace Features::AutoBattle {

// Cards that may be dealt together.
struct Combination {
    std::vector<AutoBattleCardType> CommonCombinationCards;
    float Chance = 0; // its weight; those of a list add up to 1
};
BOOST_DESCRIBE_STRUCT(Combination, (), (CommonCombinationCards, Chance))

struct AutoBattleCombinationDropperConfig {
    static constexpr const char* FileName = "autobattle/CombinationDropper";

    int MaxCardsForCombination = 10; // the deal by which a rare one is certain
    int AverageCards = 5;            // from one rare deal to the next
    std::vector<Combination> RareCombinations, CommonCombination;
};
BOOST_DESCRIBE_STRUCT(AutoBattleCombinationDropperConfig, (),
                      (MaxCardsForCombination, AverageCards, RareCombinations, CommonCombination))

// Decides what is dealt. The longer a rare deal stays away, the likelier it becomes.
class AutoBattleCombinationDropper final : public engine::Object {
public:
    // A deal, in chance order.
    std::vector<AutoBattleCardType> Deal();

    // Counts one deal, and says whether it is a rare one.
    bool CanDropRareCombination();
    static const std::vector<AutoBattleCardType>&
    GetCombinations(const std::vector<Combination>& combinations);
    // How steeply the chance has to rise for this average.
    static double GetScalingFactor(int average, int maximum);

private:
    engine::Config<AutoBattleCombinationDropperConfig> _config;
    const double _scalingFactor = GetScalingFactor(_config->AverageCards, _config->MaxCardsForCombination);
    int _dropCardsCounter = 0; // since the last rare deal
};

}
