#pragma once

#include "engine/tasks/Task.hpp"
#include "features/rewardpacks/RewardPackContainer.hpp"
#include "rewards/model/RewardBase.hpp"

namespace Features::RewardPacks {

// Knows whether today's gift was taken.
class IRewardPackService {
public:
    virtual ~IRewardPackService() = default;
    // None when this pack was claimed today.
    virtual Rewards::SharedReward Get(const std::string& gameContentId) const = 0;
    // Ends when the claim is saved.
    virtual engine::Task<> ConfirmRewardPack(std::string gameContentId) = 0;
    virtual void Construct(RewardPackData rewardPackData) = 0;
};

}
