#pragma once

#include "boot/GameModeStateMachine.hpp"

namespace Features::Raids {

// The player opens gates until one fails or enough have paid, sees what he has taken, and goes back to the
// table.
class GatesRobberyStateMachine final : public Boot::GameModeStateMachine {
public:
    explicit GatesRobberyStateMachine(engine::Scope* container);
    engine::Task<> EnterBootstrapState() override;
    engine::Task<> EnterCleanupState() override;
};

void AddGatesRobbery();

}
