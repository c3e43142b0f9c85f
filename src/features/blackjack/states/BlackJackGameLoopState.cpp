#include "features/blackjack/states/BlackJackGameLoopState.hpp"

#include "features/blackjack/states/BlackJackChangeSetNextDeckState.hpp"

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
    _subscriptions += _table->NextDeckPointerDown().Subscribe([this] { OnNextDeckClick(); });
    _subscriptions += _deckClickController->SingleClick().Subscribe([this] { OnDeckClick(); });
    _subscriptions += _deckClickController->LongPress().Subscribe([this] { OnDeckClick(); });
    const auto tapIf = [this](bool isPlayingByItself) {
        if (isPlayingByItself)
            OnDeckClick();
    };
    _subscriptions += _gameSimulator->IsSimulation().OnValueChanged(tapIf);
    tapIf(IsSimulation() || IsAutoRoll()); // guided hands are drawn without taps too
    _deckClickController->EnableDeckButton();
}

void BlackJackGameLoopState::StopListening() {
    _deckClickController->DisableDeckButton();
    _subscriptions.Clear();
}

void BlackJackGameLoopState::OnNextDeckClick() {
    if (!_tap.Complete(Tap::NextDeck)) // which raises the bet
        return;
    _betChoice.Show();
    _analyticService->NextDeckClick();
}

}
