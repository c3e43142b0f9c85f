#pragma once

#include "engine/base/Event.hpp"
#include "engine/tasks/Task.hpp"
#include "foundation/values/MetaDataCreator.hpp"
#include "rewards/model/RewardBase.hpp"

#include <typeindex>

namespace Rewards {

// Gives the player the rewards of one class.
class IRewardsPlayer {
public:
    virtual ~IRewardsPlayer() = default;
    virtual engine::Task<> ProcessReward(SharedReward reward, bool useMultiplier,
                                         Foundation::MetaData metaData) = 0;
};

// Applies rewards at once, without a window. useMultiplier scales the reward with the bet; callers pass the
// plain amount.
class IGlobalRewardsService {
public:
    virtual ~IGlobalRewardsService() = default;
    // Ends when the server has answered. A reward whose exact class has no player is logged and skipped.
    virtual engine::Task<> ApplyReward(SharedReward rewardBase, bool useMultiplier,
                                       Foundation::MetaData metaData) = 0;
    virtual void Initialize() = 0;
    // Starts all of them in this order and waits for none.
    virtual void ApplyReward(const RewardsList& dataRewards, bool useMultiplier,
                             const Foundation::MetaData& metaData) = 0;
    // Pays the rewards of this class until the value goes. A class that has a player already is an error.
    [[nodiscard]] virtual engine::Subscription AddRewardsPlayer(std::type_index type,
                                                                IRewardsPlayer& rewardsPlayer) = 0;
};

}
