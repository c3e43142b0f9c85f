#pragma once

#include "engine/tasks/Task.hpp"
#include "engine/time/DateTime.hpp"
#include "features/boosters/kinds/BoosterType.hpp"
#include "rewards/model/RewardBase.hpp"

namespace Features::Boosters {

// Remembers when each running booster ends.
class IGlobalBoosterStorage {
public:
    virtual ~IGlobalBoosterStorage() = default;
    // It runs from now on. Both additions end when they are saved, and so is the id of what was given.
    virtual engine::Task<> Add(const Rewards::BoosterReward& reward, const std::string& id) = 0;
    virtual engine::Task<> AddTimeTo(BoosterType boosterType, engine::TimeSpan time,
                                     const std::string& id) = 0;
    virtual bool WasGiven(const std::string& id) const = 0;
    virtual void Remove(BoosterType boosterType) = 0;
    // What still ran when the game was closed, each with the time that is left. The others are forgotten.
    virtual std::vector<Rewards::BoosterReward> Load() = 0;
};

}
