#pragma once

#include "foundation/values/MetaDataCreator.hpp"
#include "rewards/model/RewardBase.hpp"

namespace Rewards {

// A reward that the player has earned and not received yet, with its reason. The reason's CallId names this
// one reward for ever, so that a payment which is made again after a restart takes effect once.
struct StorageRewardData {
    SharedReward Reward;
    Foundation::MetaData MetaData;
    // These are never saved.
    bool IsFromEarlierRun = false;
    bool IsExchanged = false; // since the player was told of it

    bool operator==(const StorageRewardData& other) const { return MetaData.CallId == other.MetaData.CallId; }
};
BOOST_DESCRIBE_STRUCT(StorageRewardData, (), (Reward, MetaData))

// What is revealed together.
using RewardsGroup = std::vector<StorageRewardData>;

template <class Class>
RewardsGroup Select(const RewardsGroup& group) {
    RewardsGroup selected;
    for (const StorageRewardData& entry : group)
        if (dynamic_cast<const Class*>(entry.Reward.get()))
            selected.push_back(entry);
    return selected;
}

}
