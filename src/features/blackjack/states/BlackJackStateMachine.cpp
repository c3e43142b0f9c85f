#include "features/blackjack/states/BlackJackStateMachine.hpp"

#include "features/blackjack/states/BonusModeState.hpp"
#include "features/blackjack/states/DoubleRewardStates.hpp"
#include "features/blackjack/states/EnergyStates.hpp"
#include "features/blackjack/states/EntryStates.hpp"
#include "features/blackjack/states/GameLoopStates.hpp"
#include "features/blackjack/states/LazyInitializationState.hpp"
#include "features/blackjack/states/RoutingStates.hpp"
#include "features/blackjack/states/TutorialStates.hpp"

namespace Features::BlackJack {

using engine::Task;

BlackJackStateMachine::BlackJackStateMachine(engine::Scope* container) : GameModeStateMachine(*container) {
    Add<BlackJackLazyInitializationState>();

    Add<BlackJackBootstrapState>();
    Add<BlackJackSetupDeckLevelState>();
    Add<BlackJackSetupDeckState>();
    Add<BlackJackPrepareGameState>();
    Add<BlackJackAwaitEventRewardsState>();
    Add<BlackJackCleanupState>();

    Add<BlackJackResolveScenarioState>();
    Add<PreBlackJackCustomRewardsState>();
    Add<BlackJackGiveoutRewardsState>();
    Add<BlackJackBotsNewsState>();

    Add<BlackJackResolveEnergyState>();
    Add<BlackJackWaitForEnergyState>();
    Add<BlackJackEnergyDeckChangerState>();
    Add<BlackJackEnergyEndState>();
    Add<BlackJackChangeSetNextDeckState>();
    Add<BlackJackEnableInputState>();

    Add<BlackJackResolveGameLoopState>();
    Add<BlackJackSimulationBeforeClickState>();
    Add<BlackJackGameLoopState>();
    Add<BlackJackAutoRollGameLoopState>();
    Add<BlackJackTutorialCoreGameLoopState>();
    Add<BlackJackTutorialRulesState>();
    Add<BlackJackTutorialAutoRollState>();
    Add<BlackJackTutorialNextDeckState>();
    Add<BlackJackCalculateState>();
    Add<BlackJackResolveEventsState>();

    Add<BlackJackResultState>();
    Add<BlackJackVictoryState>();
    Add<BlackJackTwentyOneRewardState>();
    Add<BlackJackDoubleEnergyState>();
    Add<BlackJackDoubleShieldsState>();
    Add<BlackJackDoubleShieldsTutorialState>();
    Add<BlackJackLoseState>();
    Add<BlackJackFoldState>();
    Add<BlackJackMoveToGameModeState>();

    Add<BlackJackReloadState>();
    Add<BlackJackPostReloadState>();
    Add<PostBlackJackCustomRewardsState>();
    Add<BlackJackFinalStateResolver>();
}

void BlackJackStateMachine::Initialize() { EnterState<BlackJackLazyInitializationState>(); }
Task<> BlackJackStateMachine::EnterBootstrapState() { return EnterState<BlackJackBootstrapState>(); }
Task<> BlackJackStateMachine::EnterCleanupState() { return EnterState<BlackJackCleanupState>(); }

}
