#include "features/blackjack/states/GameLoopStates.hpp"

#include "features/blackjack/IBlackJackEventBarState.hpp"
#include "features/blackjack/cards/ResultCalculator.hpp"
#include "features/blackjack/states/EnergyStates.hpp"
#include "features/blackjack/states/ResultStates.hpp"

namespace Features::BlackJack {

using namespace engine;

Task<> BlackJackGameLoopState::Enter(CancellationToken token) {
    co_await BlackJackCoreGameLoopState::Enter(token);
    SetupCards();
    _tap = {};
    ListenToTaps();
    const Tap tap = co_await _tap.Wait(token);
    StopListening();
    if (tap == Tap::Deck)
        co_await PlayHand(token);
    else
        EnterNext<BlackJackChangeSetNextDeckState>(token);
}

Task<> BlackJackGameLoopState::Exit(CancellationToken token) {
    StopListening();
    return BlackJackCoreGameLoopState::Exit(token);
}

void BlackJackGameLoopState::ListenToTaps() {
    _deckClickController->EnableDeckButton();
    _subscriptions += _table->NextDeckPointerDown().Subscribe([this] { OnNextDeckClick(); });
    _subscriptions += _deckClickController->SingleClick().Subscribe([this] { OnDeckClick(); });
    _subscriptions += _deckClickController->LongPress().Subscribe([this] { OnDeckClick(); });
    const auto tapIf = [this](bool isPlayingByItself) {
        if (isPlayingByItself)
            OnDeckClick();
    };
    _subscriptions += _gameSimulator->IsSimulation().OnValueChanged(tapIf);
    tapIf(IsSimulation() || IsAutoRoll()); // guided hands are drawn without taps too
}

void BlackJackGameLoopState::StopListening() {
    _deckClickController->DisableDeckButton();
    _subscriptions.Clear();
}

void BlackJackGameLoopState::OnNextDeckClick() {
    if (!_tap.Complete(Tap::NextDeck)) // which raises the bet
        return;
    _betPopUp.Show();
    _analyticService->NextDeckClick();
}

Task<> BlackJackAutoRollGameLoopState::Enter(CancellationToken token) {
    co_await BlackJackCoreGameLoopState::Enter(token);
    SetupCards();
    co_await PlayHand(token);
}

Task<> BlackJackCalculateState::Enter(CancellationToken token) {
    const int value = _gameService->CalculateHandValue();
    if (value > ResultCalculator::MaxResult)
        co_await Tolerate(_table->TremblingScore());
    _scoreCounter->Set(value);
    EnterNext<BlackJackResolveEventsState>(token);
}

Task<> BlackJackResolveEventsState::Enter(CancellationToken token) {
    const auto eventBarState = StateMachine().FindStateType<IBlackJackEventBarState>();
    if (!eventBarState)
        EnterNext<BlackJackResultState>(token);
    else if (!token.IsCancelled())
        StateMachine().EnterState(*eventBarState);
    return {};
}

}
