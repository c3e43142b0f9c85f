#include "features/minislot/mode/MiniSlotStateMachine.hpp"

#include "features/minislot/mode/MiniSlotBootstrapState.hpp"
#include "features/minislot/mode/MiniSlotCleanUpState.hpp"
#include "features/minislot/mode/MiniSlotEnterBonusGameState.hpp"
#include "features/minislot/mode/MiniSlotExitBonusGameState.hpp"
#include "features/minislot/mode/MiniSlotExitState.hpp"
#include "features/minislot/mode/MiniSlotLazyInitializationState.hpp"
#include "features/minislot/mode/MiniSlotResolveWaitForSpinState.hpp"
#include "features/minislot/mode/MiniSlotRewardSpinState.hpp"
#include "features/minislot/mode/MiniSlotSpinState.hpp"
#include "features/minislot/mode/MiniSlotTutorialTakeWinState.hpp"
#include "features/minislot/mode/MiniSlotTutorialWaitForSpinState.hpp"
#include "features/minislot/mode/MiniSlotWaitSpinState.hpp"

namespace Features::MiniSlot {

using engine::Task;

MiniSlotStateMachine::MiniSlotStateMachine(engine::Scope* container) : GameModeStateMachine(*container) {
    Add<MiniSlotLazyInitializationState>();
    Add<MiniSlotBootstrapState>();
    Add<MiniSlotResolveWaitForSpinState>();
    Add<MiniSlotWaitSpinState>();
    Add<MiniSlotTutorialWaitForSpinState>();
    Add<MiniSlotTutorialTakeWinState>();
    Add<MiniSlotSpinState>();
    Add<MiniSlotRewardSpinState>();
    Add<MiniSlotTakeWinState>();
    Add<MiniSlotEnterBonusGameState>();
    Add<MiniSlotExitBonusGameState>();
    Add<MiniSlotExitState>();
    Add<MiniSlotCleanUpState>();
}

void MiniSlotStateMachine::Initialize() { EnterState<MiniSlotLazyInitializationState>(); }
Task<> MiniSlotStateMachine::EnterBootstrapState() { return EnterState<MiniSlotBootstrapState>(); }
Task<> MiniSlotStateMachine::EnterCleanupState() { return EnterState<MiniSlotCleanUpState>(); }

}
