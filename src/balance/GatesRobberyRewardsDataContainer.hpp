#pragma once

#include "balance/LevelContainer.hpp"

namespace Balance {

// What a robbery takes in all, and the share that each gate can hide.
struct GatesRobberyRewardData {
    int CardLevel = 0;
    std::vector<float> PercentsRewards;
    std::int64_t MinReward = 0;
    std::int64_t MaxReward = 0;

    // The shares of the gates that pay in a robbery that is to find so much of its money: the largest ones
    // below that, until they reach it.
    std::vector<float> SharesFor(float percent) const;
    // All shares are in percent, and counted in single precision.
    static std::int64_t CoinsOf(float share, std::int64_t money) {
        return std::int64_t(share * float(money) / 100);
    }
};
BOOST_DESCRIBE_STRUCT(GatesRobberyRewardData, (), (CardLevel, PercentsRewards, MinReward, MaxReward))

class GatesRobberyRewardsDataContainer final : public LevelContainer<GatesRobberyRewardData> {
public:
    static constexpr const char* TableName = "Steal.StealBalance";
    explicit GatesRobberyRewardsDataContainer(std::vector<GatesRobberyRewardData> rows)
        : LevelContainer(TableName, std::move(rows)) {}
    const GatesRobberyRewardData& GetRewardByCardLevel(int cardLevel) const { return RowOf(cardLevel); }
};

}
