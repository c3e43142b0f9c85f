#pragma once

#include "rewards/giveout/StorageRewardData.hpp"

#include <deque>

namespace Rewards {

// Holds what waits to be given out. It is saved: whatever happens to the game, an entry is there until it is
// paid.
class IRewardsStorage {
public:
    virtual ~IRewardsStorage() = default;
    // Saved at once, so a feature that saves its claim after this call can't lose the reward.
    virtual void AddReward(const SharedReward& reward, const Foundation::MetaData& metaData) = 0;
    virtual void AddReward(const RewardsList& rewards, const Foundation::MetaData& metaData) = 0;

    // Moves the queue into groups of so many rewards, or what was queued with this CallId when one is named.
    // What is queued from now on waits for the next give-out.
    virtual void GroupRewardsBy(std::size_t count, const std::string& callId) = 0;
    virtual const std::deque<RewardsGroup>& Groups() const = 0;
    virtual void RemoveGroup() = 0;
    // Moves out of the first group what is to be paid now. What is still in the group has not been paid.
    using IsWanted = bool (*)(const SharedReward& reward);
    virtual RewardsGroup TakeFromGroup(IsWanted isWanted) = 0;
    // Moves out of the queue what is to be paid without being shown.
    virtual RewardsGroup TakeRewards() = 0;
    // Only those that were queued with this CallId.
    virtual RewardsGroup TakeRewards(const std::string& callId) = 0;
    // Puts back what has to wait for a give-out with a window.
    virtual void ReturnReward(StorageRewardData entry) = 0;

    // The entry has been paid and leaves the save.
    virtual void Forget(const StorageRewardData& entry) = 0;

    // What waits in the queue.
    virtual RewardsList GetRewards() const = 0;
};

}
