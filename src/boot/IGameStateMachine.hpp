#pragma once

#include "boot/GlobalState.hpp"
#include "engine/tasks/Task.hpp"

#include <optional>

namespace Boot {

// Leads from the start of the program through the game modes, one at a time.
class IGameStateMachine {
public:
    virtual ~IGameStateMachine() = default;
    // Leaves the active mode first. Ends when the new one has been entered.
    virtual engine::Task<> EnterState(GlobalState state) = 0;
    // None before the first state.
    virtual std::optional<GlobalState> CurrentState() const = 0;
};

}
