#pragma once

#include "engine/tasks/Task.hpp"
#include "engine/time/DateTime.hpp"
#include "features/boosters/kinds/BoosterType.hpp"

namespace Features::Boosters {

// Remembers when each running booster ends.
class IGlobalBoosterStorage {
public:
    virtual ~IGlobalBoosterStorage() = default;
    virtual void Add(BoosterType boosterType, engine::TimeSpan time) = 0;
    virtual void Remove(BoosterType boosterType) = 0;
    virtual engine::Task<> Load() = 0;
    virtual engine::Task<> AddTimeTo(BoosterType boosterType, engine::TimeSpan time) = 0;
};

}
