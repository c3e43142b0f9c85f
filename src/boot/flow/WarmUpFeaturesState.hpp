#pragma once

#include "boot/flow/StartState.hpp"
#include "boot/start/StartPlan.hpp"

namespace Boot {

// Readies the next robbery and the starter pack, without which the game can go on.
class WarmUpFeaturesState final : public StartState {
    engine::Task<> Run(engine::CancellationToken token) override;
    engine::Inject<StartPlan> _startPlan;
};

}
