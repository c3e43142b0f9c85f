#pragma once

#include "engine/tasks/Cancellation.hpp"
#include "engine/tasks/Task.hpp"

namespace Features::BlackJack {

// Something that other features play between two hands, such as a popup or a reward.
class IBlackJackCustomRewardsScenario {
public:
    virtual ~IBlackJackCustomRewardsScenario() = default;
    virtual engine::Task<> Apply(engine::CancellationToken token) = 0;
    // A scenario is asked again after each time; it says no, or removes itself, when it has nothing left to
    // show.
    virtual bool CanBePlayed() = 0;
    // Whether it waits until the windows over the table have gone and the coins have landed.
    virtual bool NeedsQuietTable() { return true; }
};

}
