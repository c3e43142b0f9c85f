#pragma once

#include "boot/GameModeStateMachine.hpp"

namespace Features::MiniSlot {

// The flow of the slot machine: the player is waited for, the reel turns, and its symbol is paid.
class MiniSlotStateMachine final : public Boot::GameModeStateMachine {
public:
    explicit MiniSlotStateMachine(engine::Scope* container);
    // Readies the mode, once; it confirms its initialisation then.
    void Initialize();
    engine::Task<> EnterBootstrapState() override;
    engine::Task<> EnterCleanupState() override;
};

}
