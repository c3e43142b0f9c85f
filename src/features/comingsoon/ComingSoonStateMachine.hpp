#pragma once

#include "boot/GameModeStateMachine.hpp"

namespace Features::ComingSoon {

class ComingSoonStateMachine final : public Boot::GameModeStateMachine {
public:
    explicit ComingSoonStateMachine(engine::Scope* container);
    engine::Task<> EnterBootstrapState() override;
    engine::Task<> EnterCleanupState() override;
};

}
