#include "features/blackjack/states/BlackJackStateMachine.hpp"

#include "features/blackjack/states/BlackJackAutoRollGameLoopState.hpp"
#include "features/blackjack/states/BlackJackAwaitEventRewardsState.hpp"
#include "features/blackjack/states/BlackJackBootstrapState.hpp"
#include "features/blackjack/states/BlackJackBotsNewsState.hpp"
#include "features/blackjack/states/BlackJackCalculateState.hpp"
#include "features/blackjack/states/BlackJackChangeSetNextDeckState.hpp"
#include "features/blackjack/states/BlackJackCleanupState.hpp"
#include "features/blackjack/states/BlackJackDoubleEnergyState.hpp"
#include "features/blackjack/states/BlackJackDoubleShieldsState.hpp"
#include "features/blackjack/states/BlackJackDoubleShieldsTutorialState.hpp"
#include "features/blackjack/states/BlackJackEnableInputState.hpp"
#include "features/blackjack/states/BlackJackEnergyDeckChangerState.hpp"
#include "features/blackjack/states/BlackJackEnergyEndState.hpp"
#include "features/blackjack/states/BlackJackFinalStateResolver.hpp"
#include "features/blackjack/states/BlackJackFoldState.hpp"
#include "features/blackjack/states/BlackJackGameLoopState.hpp"
#include "features/blackjack/states/BlackJackGiveoutRewardsState.hpp"
#include "features/blackjack/states/BlackJackLazyInitializationState.hpp"
#include "features/blackjack/states/BlackJackLoseState.hpp"
#include "features/blackjack/states/BlackJackMoveToGameModeState.hpp"
#include "features/blackjack/states/BlackJackPostReloadState.hpp"
#include "features/blackjack/states/BlackJackPrepareGameState.hpp"
#include "features/blackjack/states/BlackJackReloadState.hpp"
#include "features/blackjack/states/BlackJackResolveEnergyState.hpp"
#include "features/blackjack/states/BlackJackResolveEventsState.hpp"
#include "features/blackjack/states/BlackJackResolveGameLoopState.hpp"
#include "features/blackjack/states/BlackJackResolveScenarioState.hpp"
#include "features/blackjack/states/BlackJackResultState.hpp"
#include "features/blackjack/states/BlackJackSetupDeckLevelState.hpp"
#include "features/blackjack/states/BlackJackSetupDeckState.hpp"
#include "features/blackjack/states/BlackJackSimulationBeforeClickState.hpp"
#include "features/blackjack/states/BlackJackTutorialAutoRollState.hpp"
#include "features/blackjack/states/BlackJackTutorialCoreGameLoopState.hpp"
#include "features/blackjack/states/BlackJackTutorialNextDeckState.hpp"
#include "features/blackjack/states/BlackJackTutorialRulesState.hpp"
#include "features/blackjack/states/BlackJackTwentyOneRewardState.hpp"
#include "features/blackjack/states/BlackJackVictoryState.hpp"
#include "features/blackjack/states/BlackJackWaitForEnergyState.hpp"
#include "features/blackjack/states/PostBlackJackCustomRewardsState.hpp"
#include "features/blackjack/states/PreBlackJackCustomRewardsState.hpp"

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
