#pragma once

#include "engine/tasks/Task.hpp"

#include <memory>
#include <vector>

namespace Rewards {
struct ChestReward;
}

namespace Features::Collections {

// Opens chests one after the other, each with its own reveal.
class IChestGiver {
public:
    virtual ~IChestGiver() = default;
    // Ends when the last chest has been given.
    virtual engine::Task<> OpenChests(std::vector<std::shared_ptr<Rewards::ChestReward>> chestRewards) = 0;
};

}
