#include "features/kingdom/map/MoveMetaStateMachine.hpp"

#include "features/kingdom/map/MapCleanupState.hpp"
#include "features/kingdom/map/MoveMetaPrepareState.hpp"

namespace Features::Kingdom {

using engine::Task;

MoveMetaStateMachine::MoveMetaStateMachine(engine::Scope* container) : GameModeStateMachine(*container) {
    Add<MoveMetaPrepareState>();
    Add<MoveMetaGameLoopState>();
    Add<MapCleanupState>();
}

Task<> MoveMetaStateMachine::EnterBootstrapState() { return EnterState<MoveMetaPrepareState>(); }
Task<> MoveMetaStateMachine::EnterCleanupState() { return EnterState<MapCleanupState>(); }

}
