#include "features/hunt/DuckHuntStateMachine.hpp"

#include "features/hunt/DuckHuntBootstrapState.hpp"
#include "features/hunt/DuckHuntCleanupState.hpp"
#include "features/hunt/DuckHuntLazyInitializationState.hpp"
#include "features/hunt/DuckHuntPrepareState.hpp"
#include "features/hunt/DuckHuntResolveGameLoopState.hpp"
#include "features/hunt/DuckHuntResultState.hpp"
#include "features/hunt/DuckHuntTutorialGameLoopState.hpp"
#include "features/hunt/RoyalHuntResolvePointsIncrementationState.hpp"

namespace Features::Hunt {

using engine::Task;

DuckHuntStateMachine::DuckHuntStateMachine(engine::Scope* container) : GameModeStateMachine(*container) {
    Add<DuckHuntLazyInitializationState>();
    Add<DuckHuntBootstrapState>();
    Add<DuckHuntPrepareState>();
    Add<DuckHuntResolveGameLoopState>();
    Add<DuckHuntGameLoopState>();
    Add<DuckHuntTutorialGameLoopState>();
    Add<RoyalHuntResolvePointsIncrementationState>();
    Add<DuckHuntResultState>();
    Add<DuckHuntCleanupState>();
}

void DuckHuntStateMachine::Initialize() { EnterState<DuckHuntLazyInitializationState>(); }
Task<> DuckHuntStateMachine::EnterBootstrapState() { return EnterState<DuckHuntBootstrapState>(); }
Task<> DuckHuntStateMachine::EnterCleanupState() { return EnterState<DuckHuntCleanupState>(); }

}
