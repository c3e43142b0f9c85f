#pragma once

#include "boot/GameModeStateMachine.hpp"

namespace Features::Plinko {

// The flow of the ball board: the player drops balls, their tickets win prizes, and what he has won is given
// out when he leaves.
class PlinkoStateMachine final : public Boot::GameModeStateMachine {
public:
    explicit PlinkoStateMachine(engine::Scope* container);

    // The first state confirms it when the screen is there.
    void Initialize() {}
    engine::Task<> EnterBootstrapState() override;
    engine::Task<> EnterCleanupState() override;
    // Leads to the table, unless it does already.
    void Leave();
};

}
