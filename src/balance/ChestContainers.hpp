/*
 * Holds two tables about chests: the amounts each chest can pay in each currency, and the chances
 * of its outcomes. Both containers take their rows through TableContainer and search them from the
 * front by a pair of kinds, since one chest can have several rows. The specializations at the end
 * tie members to columns that carry other names, and RowReader uses them when it checks and fills
 * the records.
 */
#pragma once

#include "balance/TableContainer.hpp"
#include "rewards/kinds/MainRewardType.hpp"

namespace Balance {

// The amounts of one currency that a chest can hold. The same place in the chest's other currencies belongs
// to the same outcome.
struct ChestRewardsSimplifiedData {
    Rewards::MainRewardType ChestType{};
    Rewards::MainRewardType RewardType{};
    // An index picks an outcome, so removing or reordering entries in one row alone would break
    // the match with the chest's other currencies.
    std::vector<std::int64_t> Values;
};
BOOST_DESCRIBE_STRUCT(ChestRewardsSimplifiedData, (), (ChestType, RewardType, Values))

class ChestRewardsSimplifiedContainer final : public TableContainer<ChestRewardsSimplifiedData> {
public:
    static constexpr const char* TableName = "Chest.Chest_Values";
    static constexpr bool MayBeEmpty = false;
    using TableContainer::TableContainer;
    // The first one. None when the chest doesn't hold this currency.
    const ChestRewardsSimplifiedData* GetChestRewardData(Rewards::MainRewardType chestType,
                                                         Rewards::MainRewardType rewardType) const {
        // Both kinds must match: the chest alone isn't enough, as it has a row for each of its
        // currencies.
        for (const ChestRewardsSimplifiedData& row : Rows())
            if (row.ChestType == chestType && row.RewardType == rewardType)
                return &row;
        // A caller has to check for null. A pointer that is found leads into the container's own
        // rows, so it must not outlive the container.
        return nullptr;
    }
};

// How likely each outcome of a chest is, in percent.
struct ProbabilitiesChestsRewardsData {
    Rewards::MainRewardType ChestType{};
    Rewards::MainRewardType ProbabilitiesType{};
    std::vector<float> ProbabilitiesNoLucky;
    std::vector<float> ProbabilitiesLucky;
};
// The two float lists make RowReader test these columns part by part, so an entry that is no
// number gets told in the log.
BOOST_DESCRIBE_STRUCT(ProbabilitiesChestsRewardsData, (),
                      (ChestType, ProbabilitiesType, ProbabilitiesNoLucky, ProbabilitiesLucky))

class ProbabilitiesChestsContainer final : public TableContainer<ProbabilitiesChestsRewardsData> {
public:
    static constexpr const char* TableName = "Chest.Chest_Probabilities";
    using TableContainer::TableContainer;
    // None when the chest has no such row.
    const ProbabilitiesChestsRewardsData* Get(Rewards::MainRewardType chestType,
                                              Rewards::MainRewardType probabilitiesType) const {
        for (const ProbabilitiesChestsRewardsData& row : Rows())
            if (row.ChestType == chestType && row.ProbabilitiesType == probabilitiesType)
                return &row;
        return nullptr;
    }
};

}

namespace Foundation {
// Members that aren't listed here, such as Values, are read from the column of their own name.
inline constexpr ColumnName chestValuesColumns[]{{"ChestType", "Name_chest"},
                                                 {"RewardType", "Type_probabilities"}};
template <>
inline constexpr std::span<const ColumnName> columnNames<Balance::ChestRewardsSimplifiedData>{
    chestValuesColumns};
// The column Type_probabilities fills ProbabilitiesType here but RewardType in the table of
// amounts, so the two lists can't be shared.
inline constexpr ColumnName chestProbabilitiesColumns[]{{"ChestType", "Name_chest"},
                                                        {"ProbabilitiesType", "Type_probabilities"}};
template <>
inline constexpr std::span<const ColumnName> columnNames<Balance::ProbabilitiesChestsRewardsData>{
    chestProbabilitiesColumns};
}
