#pragma once

#include "rewards/model/RewardBase.hpp"

namespace Features::Collections {

class IChestDataService {
public:
    virtual ~IChestDataService() = default;
    // Whether the chest holds collection cards, which it does while a collection runs.
    virtual bool HasCards(Rewards::MainRewardType chestType) const = 0;
    // A chest with its energy and coins. Each call draws anew.
    virtual std::shared_ptr<Rewards::ChestReward> GetChestReward(Rewards::MainRewardType chestType) = 0;
    // The smallest and the largest amount of a currency, before the kingdom's growth. The chest must have it.
    virtual std::pair<std::int64_t, std::int64_t>
    GetChestMinMaxValues(Rewards::MainRewardType chestType, Rewards::MainRewardType rewardType) const = 0;
    virtual bool ChestHasReward(Rewards::MainRewardType chestType,
                                Rewards::MainRewardType rewardType) const = 0;
};

}
