#include "features/kingdom/map/ObserveMetaStateMachine.hpp"

#include "features/kingdom/map/MapCleanupState.hpp"
#include "features/kingdom/map/ObserveMetaGameLoopState.hpp"

namespace Features::Kingdom {

using engine::Task;

ObserveMetaStateMachine::ObserveMetaStateMachine(engine::Scope* container)
    : GameModeStateMachine(*container) {
    Add<ObserveMetaGameLoopState>();
    Add<MapCleanupState>();
}

Task<> ObserveMetaStateMachine::EnterBootstrapState() { return EnterState<ObserveMetaGameLoopState>(); }
Task<> ObserveMetaStateMachine::EnterCleanupState() { return EnterState<MapCleanupState>(); }

}
