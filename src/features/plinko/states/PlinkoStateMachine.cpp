#include "features/plinko/states/PlinkoStateMachine.hpp"

#include "features/plinko/states/PlinkoBootstrapState.hpp"
#include "features/plinko/states/PlinkoCleanUpState.hpp"
#include "features/plinko/states/PlinkoExitState.hpp"
#include "features/plinko/states/PlinkoPrepareState.hpp"
#include "features/plinko/states/PlinkoProgressRewardsState.hpp"
#include "features/plinko/states/PlinkoReloadGameState.hpp"
#include "features/plinko/states/PlinkoResolveGameLoopState.hpp"
#include "features/plinko/states/PlinkoTutorialGameLoopState.hpp"
#include "features/plinko/states/PlinkoWaitBallState.hpp"

namespace Features::Plinko {

using engine::Task;

PlinkoStateMachine::PlinkoStateMachine(engine::Scope* container) : GameModeStateMachine(*container) {
    Add<PlinkoBootstrapState>();
    Add<PlinkoPrepareState>();
    Add<PlinkoGameLoopState>();
    Add<PlinkoWaitBallState>();
    Add<PlinkoCleanUpState>();
    Add<PlinkoExitState>();
    Add<PlinkoProgressRewardsState>();
    Add<PlinkoReloadGameState>();
    Add<PlinkoResolveGameLoopState>();
    Add<PlinkoTutorialGameLoopState>();
}

Task<> PlinkoStateMachine::EnterBootstrapState() { return EnterState<PlinkoBootstrapState>(); }
Task<> PlinkoStateMachine::EnterCleanupState() { return EnterState<PlinkoCleanUpState>(); }

void PlinkoStateMachine::Leave() {
    if (!IsActive<PlinkoExitState>() && !IsActive<PlinkoCleanUpState>())
        EnterState<PlinkoExitState>();
}

}
