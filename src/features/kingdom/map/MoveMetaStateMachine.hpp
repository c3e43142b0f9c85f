#pragma once

#include "boot/GameModeStateMachine.hpp"

namespace Features::Kingdom {

// The way to the next kingdom. The player only watches.
class MoveMetaStateMachine final : public Boot::GameModeStateMachine {
public:
    explicit MoveMetaStateMachine(engine::Scope* container);
    engine::Task<> EnterBootstrapState() override;
    engine::Task<> EnterCleanupState() override;
};

}
