#pragma once

#include "boot/GameModeStateMachine.hpp"

namespace Features::Kingdom {

// The flow of the building site: the island is put up, the player builds, and a finished kingdom leads on to
// the next one.
class BuildMetaStateMachine final : public Boot::GameModeStateMachine {
public:
    explicit BuildMetaStateMachine(engine::Scope* container);

    // Readies the mode, once; it confirms its initialisation then.
    void Initialize();
    engine::Task<> EnterBootstrapState() override;
    engine::Task<> EnterCleanupState() override;
};

}
