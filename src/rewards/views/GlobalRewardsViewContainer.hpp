#pragma once

#include "balance/TableContainer.hpp"

namespace Rewards {

// How large an offer shows its rewards, and whether a glow stands behind them.
struct GlobalRewardsViewData {
    std::string ID;
    float Size = 0;
    bool Shine = false;
    float ShineSize = 0;

    bool operator==(const GlobalRewardsViewData&) const = default;
};
BOOST_DESCRIBE_STRUCT(GlobalRewardsViewData, (), (ID, Size, Shine, ShineSize))

class GlobalRewardsViewContainer final : public Balance::TableContainer<GlobalRewardsViewData> {
public:
    static constexpr const char* TableName = "RewardView.Views";
    using TableContainer::TableContainer;
    const GlobalRewardsViewData* Get(const std::string& id) const {
        return FindLastBy(&GlobalRewardsViewData::ID, id);
    }
};

}
