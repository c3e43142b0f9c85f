#pragma once

#include "balance/BalanceTables.hpp"
#include "balance/TableContainer.hpp"

namespace Features::Raids {

// How often bots attack, in minutes.
struct BotDefinitionData {
    int AttackIntervalMinutes = 0;
    int FirstAttackInterval = 0; // from the start of the game on
};
BOOST_DESCRIBE_STRUCT(BotDefinitionData, (), (AttackIntervalMinutes, FirstAttackInterval))

class BotDefinitionContainer final : public Balance::TableContainer<BotDefinitionData> {
public:
    static constexpr const char* TableName = "Bots.Definition";
    using TableContainer::TableContainer;
    // The first row; none in an empty table.
    const BotDefinitionData* Get() const { return Rows().empty() ? nullptr : &Rows().front(); }
};

// How much of the player's money a robbery takes, both in percent.
struct BotRobberyData {
    int MoneyPercentSteal = 0;
    int Probability = 0;
};
BOOST_DESCRIBE_STRUCT(BotRobberyData, (), (MoneyPercentSteal, Probability))

class BotRobberyContainer final : public Balance::TableContainer<BotRobberyData> {
public:
    static constexpr const char* RobberyAttack = "Bots.RobberyAttack";
    // For a kingdom in which nothing is left to break.
    static constexpr const char* RobberyNoBuilding = "Bots.RobberyNoBuilding";
    using TableContainer::TableContainer;
    const std::vector<BotRobberyData>& Get() const { return Rows(); }
};

}
