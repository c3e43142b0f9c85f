/*
 * Turns a finished hand into its outcome. BlackJackResultState looks up the score reward and the
 * additional one, then enters the step that shows and pays them; a hand without a score reward
 * goes to the fold or the lose step instead. Winning steps get the rewards through the payload,
 * because the state that found them is left by then. The steps here finish through EndState, which
 * leads to BlackJackReloadState, and their shared Exit empties the hand, so whatever depends on
 * the cards has to be read earlier.
 */
#include "features/blackjack/states/ResultStates.hpp"

#include "features/autobattle/IFoldEventNakamaSaveLoadService.hpp"
#include "features/autobattle/IFoldEventProgressService.hpp"
#include "features/blackjack/IResourceViewForEffectsComponent.hpp"
#include "features/blackjack/cards/ResultCalculator.hpp"
#include "features/blackjack/states/BonusModeState.hpp"
#include "features/blackjack/states/DoubleRewardStates.hpp"
#include "features/blackjack/states/RoutingStates.hpp"
#include "foundation/scene/Actor.hpp"
#include "tools/api/SimulationTurnData.hpp"

namespace Features::BlackJack {

using namespace engine;
using namespace Presentation;
using namespace Rewards;
using Foundation::MetaDataCreator;

Task<> BlackJackResultState::Enter(CancellationToken token) {
    const SharedReward additionalReward = GetAdditionalReward();
    if (const auto scoreReward = GetReward())
        EnterWith(scoreReward->Reward, additionalReward);
    else
        EnterWithout(token);
    return {};
}

// Has a side effect: the money of the reward is added to CoinCap. A second call for the same hand
// would count it twice.
std::optional<ScoreRewardBase> BlackJackResultState::GetReward() {
    const auto reward = _rewardsService->GetScoreReward(_gameService->CalculateHandValue());
    if (reward)
        _processData->CoinCap += reward->Reward->MoneyRewardAmount;
    return reward;
}

SharedReward BlackJackResultState::GetAdditionalReward() {
    SharedReward reward;
    // The maximum goes before the pair: two cards that reach MaxResult get the BlackJackReward,
    // and their combo isn't looked up. If MaxResult has no score reward, the result stays null and
    // there is no fallback to the combo.
    if (_gameService->CalculateHandValue() == ResultCalculator::MaxResult) {
        if (const auto scoreReward = _rewardsService->GetScoreReward(ResultCalculator::MaxResult))
            reward = std::make_shared<BlackJackReward>(scoreReward->Reward->MoneyRewardAmount);
    } else if (_gameService->HandCardsCount() == 2) {
        const auto [first, second] = _gameService->HandsCombo();
        reward = _rewardsService->GetComboReward(first, second);
    }
    // The cast gives null both for a missing reward and for one that isn't money, so CoinCap grows
    // only by money.
    if (const auto* money = dynamic_cast<const MoneyReward*>(reward.get()))
        _processData->CoinCap += money->MoneyRewardAmount;
    return reward;
}

// A hand without a score reward is logged with the fold multiplier as its bet. The presence of a
// fold button then decides whether the cards are folded or simply lost.
void BlackJackResultState::EnterWithout(const CancellationToken& token) {
    const auto turn = std::make_shared<Tools::SimulationTurnData>();
    turn->Description = "Score Overdraw";
    turn->Bet = _deckLevelsService->GetFoldCardsMultiplier();
    _gameSimulator->AddLog(turn);
    if (_runtimeService->FoldButton())
        EnterNext<BlackJackFoldState>(token);
    else
        EnterNext<BlackJackLoseState>(token);
}

// The type of the additional reward picks the step, and the first match wins. With no additional
// reward each cast gives null, so the hand falls through to the plain victory.
void BlackJackResultState::EnterWith(SharedReward reward, SharedReward additionalReward) {
    const RewardBase* won = additionalReward.get();
    // The game mode reward travels in the payload's Reward field here, not in AdditionalReward as
    // in the branches below.
    if (dynamic_cast<const GameModeReward*>(won))
        return EnterWon<BlackJackMoveToGameModeState>(additionalReward);
    if (dynamic_cast<const EnergyReward*>(won))
        return EnterWon<BlackJackDoubleEnergyState>(reward, additionalReward);
    if (dynamic_cast<const ShieldsReward*>(won)) {
        if (_tutorialService->GetTutorialStage(StageId::BlackJackDoubleShields).IsCompleted)
            return EnterWon<BlackJackDoubleShieldsState>(reward, additionalReward);
        return EnterWon<BlackJackDoubleShieldsTutorialState>(reward, additionalReward);
    }
    if (dynamic_cast<const BlackJackReward*>(won))
        return EnterWon<BlackJackTwentyOneRewardState>(reward, additionalReward);
    // Other additional rewards have no step of their own, so the payment starts here without being
    // awaited, and the victory step receives the score reward alone.
    if (won)
        Tolerate(_rewardsCreator->ProcessReward(additionalReward, ""));
    EnterWon<BlackJackVictoryState>(reward);
}

// The token is ignored on purpose of the cleanup: score, card position, views and hand are reset
// even if leaving is cancelled, or the next hand would start with the old cards.
Task<> BlackJackResultBase::Exit(CancellationToken) {
    _scoreCounter->Set(0);
    _table->SetCardRootDefaultPosition();
    _cardViewService->ReturnViewsToPool();
    _gameService->ResetHand();
    return {};
}

// The caller's token is checked once, at the start. A fade that has begun runs on MachineToken, so
// a later cancellation of the caller's token doesn't stop it halfway.
Task<> BlackJackResultBase::FadeAllCards(const CancellationToken& token) {
    return token.IsCancelled() ? Task<>() : Tolerate(_cardViewService->FadeAllCards(MachineToken()));
}

void BlackJackResultBase::EndState(const CancellationToken& token) { EnterNext<BlackJackReloadState>(token); }

Task<> BlackJackVictoryState::Play(RewardPayloadData won, CancellationToken token) {
    constexpr float BeforeVictoryDelay = 0.35f;
    // Waiting on MachineToken and not on the state's token keeps a cancelled state from cutting
    // the delay short before the reward below is paid.
    co_await Pause(BeforeVictoryDelay, MachineToken());
    HideScore();
    ResetRewardViews();
    co_await Tolerate(_rewardsCreator->ProcessReward(won.Reward, ""));
    co_await FadeAllCards(token);
    EndState(token);
}

Task<> BlackJackTwentyOneRewardState::Play(RewardPayloadData won, CancellationToken token) {
    constexpr float BeforeVictoryDelay = 0.47f;
    constexpr float AfterVictoryDelay = 0.68f;
    if (!IsSimulation()) {
        _table->RewardTextPumpAnimation(MachineToken());
        PlaySound(AudioClipName::BlackJackBigWin);
    }
    co_await Pause(BeforeVictoryDelay, MachineToken());
    HideScore();
    // The payment starts here and is awaited only after the fade and the last pause. It runs
    // beside the animations without delaying them, yet the state doesn't end before it is done.
    const Task<> credit = Tolerate(_rewardsCreator->ProcessReward(won.AdditionalReward, ""));
    ResetRewardViews();
    co_await FadeAllCards(token);
    co_await Pause(AfterVictoryDelay, MachineToken());
    co_await credit;
    EndState(token);
}

// Nothing is paid in this step, so the trembling can follow the state's own token and stop with
// it.
Task<> BlackJackLoseState::Enter(CancellationToken token) {
    ResetRewardViews();
    co_await Tolerate(_cardViewService->TremblingCards(token));
    co_await FadeAllCards(token);
    EndState(token);
}

Task<> BlackJackFoldState::Enter(CancellationToken token) {
    co_await Pause(WaitForPause(), MachineToken());
    PlaySound(AudioClipName::BlackJackStartMoveCard);
    ResetRewardViews();
    co_await Tolerate(AddFoldCurrency());
    // Cancellation skips only the sounds and the flight of the cards. The currency has been added
    // before, and the event progress below is raised either way.
    if (!token.IsCancelled()) {
        PlaySound(AudioClipName::BlackJackFoldCards);
        co_await Tolerate(MoveCardsToFold());
        PlaySound(AudioClipName::AutoBattlePumpButton, SoundsGroupName::AutoBattle);
    }
    IncreaseProgressOpenFoldEvent();
    EndState(token);
}

// Event cards fly to their bar first.
float BlackJackFoldState::WaitForPause() {
    auto* flyingEffects = _flyingEffectsService.Find();
    const auto eventCards = flyingEffects ? flyingEffects->EventCardEffect() : nullptr;
    return eventCards && !eventCards->IsPlaying() ? 0.35f : 0.1f;
}

Task<> BlackJackFoldState::AddFoldCurrency() {
    // The metadata is built before Add runs, so it records the old balance: with a multiplier of 3
    // and a balance of 10, it holds 10 while 3 are added.
    Account& foldCurrency = _wallet->FoldCurrency;
    return foldCurrency.Add(_deckLevelsService->GetMultiplier(),
                            MetaDataCreator::Create("Spin Lose", foldCurrency.Balance.Value()));
}

Task<> BlackJackFoldState::MoveCardsToFold() {
    const Ref<Foundation::Actor> button = _runtimeService->FoldButton();
    if (!button)
        co_return; // its event has just ended
    CompletionSource<> firstCard;
    // The waiting side has to be taken before firstCard is moved into the card service below. The
    // pump isn't awaited, so the button reacts as soon as the first card is reported, while the
    // other cards may still be flying.
    PumpFoldButton(firstCard.Wait());
    const Vector3 position = button->GetTransform().Position();
    co_await _cardViewService->MoveCardsToFold({position.x, position.y, 0}, std::move(firstCard),
                                               MachineToken());
}

Task<> BlackJackFoldState::PumpFoldButton(Task<> firstCard) {
    co_await firstCard;
    if (const auto view =
            _runtimeService->FoldButton()->ResolveMonoComponent<IResourceViewForEffectsComponent>())
        view->ForcePlay();
}

// Without event content, or without a card battle in it, there is nothing to raise. Progress goes
// up by the deck's multiplier first and is saved after that, so that the save includes this fold.
void BlackJackFoldState::IncreaseProgressOpenFoldEvent() {
    auto* content = _contentService.Find();
    const auto cardBattle =
        content ? content->GetEntity<AutoBattle::IAutoBattleGameContentEntity>() : nullptr;
    if (!cardBattle)
        return;
    cardBattle->FoldEventProgressService().IncreaseProgress(float(_deckLevelsService->GetMultiplier()));
    cardBattle->FoldEventNakamaSaveLoadService().Save();
}

}
