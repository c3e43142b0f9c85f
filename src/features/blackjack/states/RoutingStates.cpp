/*
 * Links the steps between two hands. Before a hand, scenarios and then giveouts are played, each
 * returning to BlackJackResolveScenarioState until neither is left; the bots' attack and the
 * energy check come next. BlackJackResolveGameLoopState chooses between a lesson and an ordinary
 * hand. After a hand the table is cleared, the scenarios for that moment are played in the same
 * manner, and the energy decides where the game goes.
 */
#include "features/blackjack/states/RoutingStates.hpp"

#include "features/blackjack/states/EnergyStates.hpp"
#include "features/blackjack/states/GameLoopStates.hpp"
#include "features/blackjack/states/TutorialStates.hpp"

namespace Features::BlackJack {

using namespace engine;
using Presentation::StageId;
using Progression::KingdomAdvancementCardType;

// Scenarios are asked first on each entry, so one that is queued during a giveout plays before the
// next giveout.
Task<> BlackJackResolveScenarioState::Enter(CancellationToken token) {
    if (_scenarios->AnyCanBePlayed())
        EnterNext<PreBlackJackCustomRewardsState>(token);
    else if (_giveoutRewardsService->RewardsExist())
        EnterNext<BlackJackGiveoutRewardsState>(token);
    else
        EnterNext<BlackJackBotsNewsState>(token);
    return {};
}

Task<> PreBlackJackCustomRewardsState::Enter(CancellationToken token) {
    co_await _scenarios->ApplyScenarios(token);
    EnterNext<BlackJackResolveScenarioState>(token);
}

Task<> BlackJackGiveoutRewardsState::Enter(CancellationToken token) {
    co_await _giveoutRewardsService->PlayRewardsGiveout();
    EnterNext<BlackJackResolveScenarioState>(token);
}

Task<> BlackJackBotsNewsState::Enter(CancellationToken token) {
    // The bots service may be absent; then the attack is skipped and the path stays the same.
    if (auto* bots = _botsService.Find())
        bots->ApplyBotsAttack();
    EnterNext<BlackJackResolveEnergyState>(token);
    return {};
}

bool BlackJackResolveGameLoopState::IsToBeTaught(StageId stageId) {
    return !_tutorialService->GetTutorialStage(stageId).IsCompleted;
}

// The order of the checks is the order of the lessons, and the first unfinished one wins. With the
// first two done, the bet opened and its lesson unfinished, a player with auto roll on still gets
// an ordinary hand.
Task<> BlackJackResolveGameLoopState::Enter(CancellationToken token) {
    _inputService->UnlockInput();
    if (IsToBeTaught(StageId::BlackJack))
        EnterNext<BlackJackTutorialCoreGameLoopState>(token);
    else if (IsToBeTaught(StageId::BlackJackRules))
        EnterNext<BlackJackTutorialRulesState>(token);
    else if (_contentOpener->IsContentOpened(KingdomAdvancementCardType::Auto_play) &&
             IsToBeTaught(StageId::BlackJackAutoRoll))
        EnterNext<BlackJackTutorialAutoRollState>(token);
    else if (_contentOpener->IsContentOpened(KingdomAdvancementCardType::Bet) &&
             !_autoRollService->AutoRollEnabled().Value() && IsToBeTaught(StageId::BlackJackNextDeck))
        EnterNext<BlackJackTutorialNextDeckState>(token);
    else
        EnterNext<BlackJackSimulationBeforeClickState>(token);
    return {};
}

Task<> BlackJackSimulationBeforeClickState::Enter(CancellationToken token) {
    // Another mode takes over, so no next state may be entered here, or a hand would start behind
    // it.
    if (_detours->TryBeforeHand())
        return {};
    if (_autoRollService->AutoRollEnabled().Value())
        EnterNext<BlackJackAutoRollGameLoopState>(token);
    else
        EnterNext<BlackJackGameLoopState>(token);
    return {};
}

// Layout, views and score are cleared first, so the scenarios after the hand begin with an empty
// table.
Task<> BlackJackReloadState::Enter(CancellationToken token) {
    _cardLayoutService->Reset();
    _cardViewService->Reset();
    _scoreCounter->Set(0);
    EnterNext<BlackJackPostReloadState>(token);
    return {};
}

Task<> BlackJackPostReloadState::Enter(CancellationToken token) {
    if (_scenarios->AnyCanBePlayed())
        EnterNext<PostBlackJackCustomRewardsState>(token);
    else
        EnterNext<BlackJackFinalStateResolver>(token);
    return {};
}

Task<> PostBlackJackCustomRewardsState::Enter(CancellationToken token) {
    co_await _scenarios->ApplyScenarios(token);
    // Returns to the check instead of going on, so scenarios queued in the meantime are played
    // too.
    EnterNext<BlackJackPostReloadState>(token);
}

Task<> BlackJackFinalStateResolver::Enter(CancellationToken token) {
    // With a multiplier of 5, an energy of 3 leads to the deck changer and 5 or more to the next
    // round. Zero ends the round for a player, while a simulation goes on to the energy check.
    const std::int64_t energy = _energyService->Energy().Value();
    if (energy >= 1 && energy < _deckLevelsService->GetMultiplier())
        EnterNext<BlackJackEnergyDeckChangerState>(token);
    else if (energy != 0 || IsSimulation())
        EnterNext<BlackJackEnableInputState>(token);
    else
        EnterNext<BlackJackEnergyEndState>(token);
    return {};
}

Task<> BlackJackEnableInputState::Enter(CancellationToken token) {
    _inputService->UnlockInput();
    EnterNext<BlackJackResolveEnergyState>(token);
    return {};
}

}
