#pragma once

#include "boot/GameModeStateMachine.hpp"

namespace Features::AutoBattle {

// The flow of the battle: the player waits, a turn is played, and a won level leads on to the next one.
class AutoBattleStateMachine final : public Boot::GameModeStateMachine {
public:
    explicit AutoBattleStateMachine(engine::Scope* container);
    engine::Task<> EnterBootstrapState() override;
    engine::Task<> EnterCleanupState() override;
};

}
