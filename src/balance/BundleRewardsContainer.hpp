#pragma once

#include "balance/BalanceTables.hpp"
#include "rewards/kinds/MainRewardType.hpp"

#include <map>

namespace Balance {

// A reward as a table names it: its kind, and the cell that says how much of it or which.
struct RewardData {
    Rewards::MainRewardType RewardType = Rewards::MainRewardType::None;
    std::string RewardValue;

    bool operator==(const RewardData&) const = default;
};
BOOST_DESCRIBE_STRUCT(RewardData, (), (RewardType, RewardValue))

// Several rewards that are given together, from the columns RewardType_0, RewardValue_0, RewardType_1 and so
// on up to the first number without a column. A pair of the kind None is left out.
struct BundleRewardsData {
    std::string ID;
    std::vector<RewardData> Rewards;
    std::string Place = {}; // in its table, for the log

    static constexpr std::string_view Columns[]{
        "ID",           "RewardType_0",  "RewardValue_0", "RewardType_1", "RewardValue_1",
        "RewardType_2", "RewardValue_2", "RewardType_3",  "RewardValue_3"}; // there may be more
    static BundleRewardsData FromCells(const TableCells& cells);
};

class BundleRewardsContainer : public Foundation::GoogleSheetsDataContainer {
public:
    using Row = BundleRewardsData;
    static constexpr bool MayBeEmpty = false;

    // A second bundle of one name, or one without a name, is told and left out.
    explicit BundleRewardsContainer(std::vector<BundleRewardsData> rows);

    // None when there is no such bundle.
    const BundleRewardsData* Get(const std::string& id) const;

private:
    std::map<std::string, BundleRewardsData> _data;
};

}
