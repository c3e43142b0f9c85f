#include "features/autobattle/mode/AutoBattleStateMachine.hpp"

#include "features/autobattle/mode/AutoBattleAttackTurnState.hpp"
#include "features/autobattle/mode/AutoBattleBootstrapState.hpp"
#include "features/autobattle/mode/AutoBattleCleanUpState.hpp"
#include "features/autobattle/mode/AutoBattleCompleteBiomeState.hpp"
#include "features/autobattle/mode/AutoBattleDamageStates.hpp"
#include "features/autobattle/mode/AutoBattleLevelCompleteState.hpp"
#include "features/autobattle/mode/AutoBattleResolveWaitForSpinState.hpp"
#include "features/autobattle/mode/AutoBattleRestartRoundState.hpp"
#include "features/autobattle/mode/AutoBattleTransitLevelState.hpp"
#include "features/autobattle/mode/AutoBattleTutorialWaitForSpinState.hpp"
#include "features/autobattle/mode/AutoBattleUpdateMultiplierState.hpp"

namespace Features::AutoBattle {

using engine::Task;

AutoBattleStateMachine::AutoBattleStateMachine(engine::Scope* container) : GameModeStateMachine(*container) {
    Add<AutoBattleBootstrapState>();
    Add<AutoBattleResolveWaitForSpinState>();
    Add<AutoBattleWaitTurnState>();
    Add<AutoBattleTutorialWaitForSpinState>();
    Add<AutoBattleAttackTurnState>();
    Add<AutoBattleCommonDamageState>();
    Add<AutoBattleCombinationDamageState>();
    Add<AutoBattleRestartRoundState>();
    Add<AutoBattleUpdateMultiplierState>();
    Add<AutoBattleLevelCompleteState>();
    Add<AutoBattleTransitLevelState>();
    Add<AutoBattleCompleteBiomeState>();
    Add<AutoBattleCleanUpState>();
}

Task<> AutoBattleStateMachine::EnterBootstrapState() { return EnterState<AutoBattleBootstrapState>(); }
Task<> AutoBattleStateMachine::EnterCleanupState() { return EnterState<AutoBattleCleanUpState>(); }

}
