#pragma once

#include "boot/GameModeStateMachine.hpp"

namespace Features::Hunt {

// The flow of Royal Hunt: the pond is readied, the player shoots, competitions count, and the result shows
// what was won. Competitions add their states to it while they run.
class DuckHuntStateMachine final : public Boot::GameModeStateMachine {
public:
    explicit DuckHuntStateMachine(engine::Scope* container);

    // Readies the mode, once; it confirms its initialisation then.
    void Initialize();
    engine::Task<> EnterBootstrapState() override;
    engine::Task<> EnterCleanupState() override;
};

}
