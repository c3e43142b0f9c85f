#include "features/autobattle/mode/AutoBattleStateMachine.hpp"

#include "features/autobattle/mode/AutoBattleAttackTurnState.hpp"
#include "features/autobattle/mode/AutoBattleBootstrapState.hpp"
#include "features/autobattle/mode/AutoBattleCalculateRoundState.hpp"
#include "features/autobattle/mode/AutoBattleCleanUpState.hpp"
#include "features/autobattle/mode/AutoBattleCombinationDamageState.hpp"
#include "features/autobattle/mode/AutoBattleCommonDamageState.hpp"
#include "features/autobattle/mode/AutoBattleCompleteBiomeState.hpp"
#include "features/autobattle/mode/AutoBattleExitState.hpp"
#include "features/autobattle/mode/AutoBattleLevelCompleteState.hpp"
#include "features/autobattle/mode/AutoBattleLevelPrepareState.hpp"
#include "features/autobattle/mode/AutoBattlePlayerPrepareState.hpp"
#include "features/autobattle/mode/AutoBattleReloadBiome.hpp"
#include "features/autobattle/mode/AutoBattleResolveWaitForSpinState.hpp"
#include "features/autobattle/mode/AutoBattleResourceLoadState.hpp"
#include "features/autobattle/mode/AutoBattleRestartRoundState.hpp"
#include "features/autobattle/mode/AutoBattleTransitLevelState.hpp"
#include "features/autobattle/mode/AutoBattleTutorialWaitForSpinState.hpp"
#include "features/autobattle/mode/AutoBattleUpdateMultiplierState.hpp"
#include "features/autobattle/mode/AutoBattleWaitTurnState.hpp"

namespace Features::AutoBattle {

using engine::Task;

AutoBattleStateMachine::AutoBattleStateMachine(engine::Scope* container) : GameModeStateMachine(*container) {
    Add<AutoBattleBootstrapState>();
    Add<AutoBattleResourceLoadState>();
    Add<AutoBattlePlayerPrepareState>();
    Add<AutoBattleWaitTurnState>();
    Add<AutoBattleAttackTurnState>();
    Add<AutoBattleCalculateRoundState>();
    Add<AutoBattleRestartRoundState>();
    Add<AutoBattleUpdateMultiplierState>();
    Add<AutoBattleLevelPrepareState>();
    Add<AutoBattleTransitLevelState>();
    Add<AutoBattleCompleteBiomeState>();
    Add<AutoBattleReloadBiome>();
    Add<AutoBattleCommonDamageState>();
    Add<AutoBattleCombinationDamageState>();
    Add<AutoBattleLevelCompleteState>();
    Add<AutoBattleCleanUpState>();
    Add<AutoBattleExitState>();
    Add<AutoBattleResolveWaitForSpinState>();
    Add<AutoBattleTutorialWaitForSpinState>();
}

Task<> AutoBattleStateMachine::EnterBootstrapState() { return EnterState<AutoBattleBootstrapState>(); }
Task<> AutoBattleStateMachine::EnterCleanupState() { return EnterState<AutoBattleCleanUpState>(); }

}
