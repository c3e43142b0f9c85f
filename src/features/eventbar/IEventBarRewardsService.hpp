#pragma once

#include "engine/tasks/Task.hpp"

namespace Features::EventBar {

struct EventBarReward;

// Leads the player up the Event Bar's ladder of rewards.
class IEventBarRewardsService {
public:
    virtual ~IEventBarRewardsService() = default;
    virtual bool CanGetReward() const = 0;
    // Whether the points also cover the next step.
    virtual bool CanGetNextReward() const = 0;
    // Claims the current step.
    virtual engine::Task<> IncrementIndex() = 0;
    virtual engine::Task<> ResetIndex() = 0;
    virtual engine::Task<> Initialize(float multiplier) = 0;
    virtual const EventBarReward& FinalReward() const = 0;
    virtual const EventBarReward& CurrentReward() const = 0;
};

}
