#pragma once

#include "rewards/model/RewardBase.hpp"

namespace Features::Collections {

// Decides which cards a chest gives. It is there while a collection runs.
class IChestCardsRoll {
public:
    using Cards = std::vector<std::shared_ptr<Rewards::CardReward>>;

    virtual ~IChestCardsRoll() = default;
    // Draws the chest's cards, none of them twice, and puts them into the album, which is saved. The id names
    // this one chest: opened again, it gives nothing.
    virtual Cards Open(Rewards::MainRewardType chestType, const std::string& chestId) = 0;
    // Also one without cards.
    virtual bool IsOpened(const std::string& chestId) const = 0;
};

}
