#pragma once

#include "engine/tasks/Task.hpp"
#include "foundation/states/StateMachine.hpp"

namespace Boot {

// The machine of one game mode, as the global flow sees it.
class GameModeStateMachine : public Foundation::InjectedStateMachine {
public:
    using Foundation::InjectedStateMachine::InjectedStateMachine;
    virtual engine::Task<> EnterBootstrapState() = 0;
    // At once for a mode that has nothing to clean up.
    virtual engine::Task<> EnterCleanupState() = 0;
};

}
