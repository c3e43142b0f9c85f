#include "features/kingdom/build/BuildMetaStateMachine.hpp"

#include "features/kingdom/build/BuildMetaBiomeDoneState.hpp"
#include "features/kingdom/build/BuildMetaBootstrapState.hpp"
#include "features/kingdom/build/BuildMetaCleanupState.hpp"
#include "features/kingdom/build/BuildMetaCongratulationsState.hpp"
#include "features/kingdom/build/BuildMetaLazyInitializationState.hpp"
#include "features/kingdom/build/BuildMetaLoadUIState.hpp"
#include "features/kingdom/build/BuildMetaPrepareCongratulation.hpp"
#include "features/kingdom/build/BuildMetaResolveGameLoopState.hpp"
#include "features/kingdom/build/BuildMetaTutorialGameLoopState.hpp"

namespace Features::Kingdom {

using engine::Task;

BuildMetaStateMachine::BuildMetaStateMachine(engine::Scope* container) : GameModeStateMachine(*container) {
    Add<BuildMetaLazyInitializationState>();
    Add<BuildMetaBootstrapState>();
    Add<BuildMetaPrepareState>();
    Add<BuildMetaLoadUIState>();
    Add<BuildMetaResolveGameLoopState>();
    Add<BuildMetaGameLoopState>();
    Add<BuildMetaTutorialGameLoopState>();
    Add<BuildMetaBiomeDoneState>();
    Add<BuildMetaPrepareCongratulation>();
    Add<BuildMetaCongratulationsState>();
    Add<BuildMetaCleanupState>();
}

void BuildMetaStateMachine::Initialize() { EnterState<BuildMetaLazyInitializationState>(); }
Task<> BuildMetaStateMachine::EnterBootstrapState() { return EnterState<BuildMetaBootstrapState>(); }
Task<> BuildMetaStateMachine::EnterCleanupState() { return EnterState<BuildMetaCleanupState>(); }

}
