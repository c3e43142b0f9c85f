#pragma once

#include "boot/GameModeStateMachine.hpp"

namespace Features::Kingdom {

// Lets the player look over the map.
class ObserveMetaStateMachine final : public Boot::GameModeStateMachine {
public:
    explicit ObserveMetaStateMachine(engine::Scope* container);
    engine::Task<> EnterBootstrapState() override;
    engine::Task<> EnterCleanupState() override;
};

}
