#pragma once

#include "foundation/states/StateMachine.hpp"

namespace Features::Hunt {

// Lets each running competition count the hunt, then shows its result.
class RoyalHuntResolvePointsIncrementationState final : public Foundation::State {
public:
    engine::Task<> Enter(engine::CancellationToken token) override;
};

}
