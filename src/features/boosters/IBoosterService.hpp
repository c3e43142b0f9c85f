#pragma once

#include "engine/tasks/Cancellation.hpp"
#include "engine/tasks/Task.hpp"
#include "rewards/model/RewardBase.hpp"

namespace engine {
class Scope;
}

namespace Features::Boosters {

// A running booster.
class IBoosterService {
public:
    virtual ~IBoosterService() = default;
    virtual engine::Task<> Initialize(Rewards::BoosterReward boosterReward,
                                      engine::CancellationToken token) = 0;
    // Holds the booster's countdown and what shows it.
    virtual engine::Scope& Container() = 0;
    virtual engine::Task<> Cleanup() = 0;
};

}
