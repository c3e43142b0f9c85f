#pragma once

#include "features/collections/CardsChestContainer.hpp"
#include "rewards/model/RewardBase.hpp"

#include <optional>

namespace Features::Collections {

class IChestDataService {
public:
    virtual ~IChestDataService() = default;
    // Whether the chest holds collection cards, which it does while a collection runs.
    virtual bool HasCards(Rewards::MainRewardType chestType) const = 0;
    // The classes of cards that the chest can give.
    virtual std::vector<CardsChestData> GetCardsChestData(Rewards::MainRewardType chestType) const = 0;
    // The first class's chance for each card of the chest; so many cards it gives.
    virtual std::vector<float> GetCardsProbabilities(Rewards::MainRewardType chestType) const = 0;
    // The class's chance for the chest's card of this number, counted from 0.
    virtual float GetCardProbability(const CardsChestData& cardsChestData, int number) const = 0;
    // A chest with energy and coins, by the player's present kingdom or another one. Each call draws anew.
    virtual std::shared_ptr<Rewards::ChestReward> GetChestReward(Rewards::MainRewardType chestType,
                                                                 std::optional<int> kingdom = {}) = 0;
    // The smallest and the largest amount of a currency, which the chest must have; by kingdoms as above.
    virtual std::pair<std::int64_t, std::int64_t>
    GetChestMinMaxValues(Rewards::MainRewardType chestType, Rewards::MainRewardType rewardType,
                         std::optional<int> kingdom = {}) const = 0;
    // Whether the chest can hold some of it.
    virtual bool ChestHasReward(Rewards::MainRewardType chestType,
                                Rewards::MainRewardType rewardType) const = 0;
};

}
