/*
 * Finds a hunt's payouts by card level, with one row kept for each level.
 */
#pragma once

#include "balance/LevelContainer.hpp"

namespace Balance {

// What the four shots of a hunt can pay.
struct DuckHuntRewardData {
    int CardLevel = 0;
    std::vector<std::int64_t> Rewards;
};
BOOST_DESCRIBE_STRUCT(DuckHuntRewardData, (), (CardLevel, Rewards))

class DuckHuntRewardDataContainer final : public LevelContainer<DuckHuntRewardData> {
public:
    static constexpr const char* TableName = "RoyalHunt.RoyalHuntBalance";
    explicit DuckHuntRewardDataContainer(std::vector<DuckHuntRewardData> rows)
        : LevelContainer(TableName, std::move(rows)) {}
    // A level without a row takes the nearest lower one: with rows for 1, 4 and 8, level 6 gets
    // that of 4.
    const DuckHuntRewardData& GetReward(int cardLevel) const { return RowOf(cardLevel); }
};

}
