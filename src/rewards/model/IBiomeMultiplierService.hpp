#pragma once

#include "rewards/model/RewardBase.hpp"

#include <optional>

namespace Rewards {

// Lets amounts grow with the player's kingdom. All of these change what they are handed: copy a reward that
// belongs to a table or a configuration first.
class IBiomeMultiplierService {
public:
    virtual ~IBiomeMultiplierService() = default;
    virtual int CurrentKingdom() const = 0;
    virtual void MultiplyGameRewards(const SharedReward& reward) = 0;
    virtual void MultiplyGameRewards(const RewardsList& rewardsList) = 0;
    // What was promised in an earlier kingdom keeps its worth.
    virtual void MultiplyGameRewards(const RewardsList& rewardsList, int kingdom) = 0;
    virtual void MultiplyGameRewards(std::int64_t& value) = 0;
    // What was multiplied for an earlier kingdom becomes worth as much as in the present one, in chests too.
    virtual void RaiseGameRewards(const RewardsList& rewardsList, int earlierKingdom) = 0;
    virtual void MultiplyShopRewards(const SharedReward& reward) = 0;
    virtual void MultiplyShopRewards(BundleReward& bundleReward) = 0;
    // By the player's present kingdom, when no other is named.
    virtual void MultiplyChestRewardsMoney(std::int64_t& val, std::optional<int> kingdom = {}) = 0;
    virtual void MultiplyChestRewardsEnergy(std::int64_t& val, std::optional<int> kingdom = {}) = 0;
    // Of whichever currency.
    void MultiplyChestRewards(MainRewardType currency, std::int64_t& val, std::optional<int> kingdom = {}) {
        if (currency == MainRewardType::Money)
            MultiplyChestRewardsMoney(val, kingdom);
        else if (currency == MainRewardType::Energy)
            MultiplyChestRewardsEnergy(val, kingdom);
    }
};

}
