#pragma once

#include "engine/tasks/Task.hpp"
#include "rewards/giveout/StorageRewardData.hpp"

namespace Features::Collections {

// Opens chests one after the other, each with its own reveal. The give-out asks for it while it has locked
// the input, so what the player is to tap lies in the layer of InputLockPanel.
class IChestGiver {
public:
    virtual ~IChestGiver() = default;
    // Each entry holds a ChestReward. The give-out pays its coins and energy; the giver shows them, and gives
    // what else the chest holds. The task ends when the last chest has been given. A chest that the end of
    // the game cut short is opened again after the next start, by the same MetaData.CallId: what was saved
    // for that id must not be given again.
    virtual engine::Task<> OpenChests(Rewards::RewardsGroup chests) = 0;
};

}
