#pragma once

#include "engine/scopes/Inject.hpp"
#include "foundation/states/StateMachine.hpp"
#include "rewards/giveout/IRewardsStorage.hpp"

namespace Rewards {

// One step of a give-out. Whatever goes wrong in it, the give-out goes on: its end pays what no step has
// paid, and gives the game back to the player.
class GiveoutRewardsState : public Foundation::State {
public:
    engine::Task<> Enter(engine::CancellationToken token) final;

protected:
    virtual engine::Task<> Apply(engine::CancellationToken token) = 0;
    // None when the give-out has ended.
    virtual std::optional<Foundation::StateType> Next() const = 0;

    engine::Inject<IRewardsStorage> _rewardsStorage;
};

}
