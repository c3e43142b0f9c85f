#include "boot/driving/StartedGame.hpp"

#include "boot/IGameStateMachine.hpp"
#include "driver/DriveError.hpp"

namespace Boot {

engine::Scope& StartedGame(engine::Scope& project) {
    const auto state = project.Get<IGameStateMachine>().CurrentState();
    if (!state || *state < GlobalState::LoadDefaultState) // the steps of the start come first
        throw Driving::DriveError("the game hasn't started yet");
    return project;
}

}
