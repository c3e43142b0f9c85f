#pragma once

#include "boot/GameModeStateMachine.hpp"

namespace Features::Excavation {

// The flow of the excavation.
class ExcavationStateMachine final : public Boot::GameModeStateMachine {
public:
    explicit ExcavationStateMachine(engine::Scope* container);
    // Its first step tells when it is ready.
    void Initialize() {}
    engine::Task<> EnterBootstrapState() override;
    engine::Task<> EnterCleanupState() override;
};

}
