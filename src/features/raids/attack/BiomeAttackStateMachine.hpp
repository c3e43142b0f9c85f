#pragma once

#include "boot/GameModeStateMachine.hpp"

namespace Features::Raids {

// The player looks at somebody's island, may choose another one, and fires one shot.
class BiomeAttackStateMachine final : public Boot::GameModeStateMachine {
public:
    explicit BiomeAttackStateMachine(engine::Scope* container);
    // Confirms it when the island stands.
    void Initialize();
    engine::Task<> EnterBootstrapState() override;
    engine::Task<> EnterCleanupState() override;
};

void AddBiomeAttack();
// Binds what testers want.
void InstallAttackDebug(engine::Scope& scope);

}
