#pragma once

#include "boot/IAnalyticService.hpp"
#include "features/blackjack/IBlackJackTable.hpp"
#include "features/blackjack/IDeckClickController.hpp"
#include "features/blackjack/states/BetChoice.hpp"
#include "features/blackjack/states/BlackJackCoreGameLoopState.hpp"

namespace Features::BlackJack {

// Waits for the player: a tap on the deck draws, one on the bet button raises the bet.
class BlackJackGameLoopState : public BlackJackCoreGameLoopState {
public:
    engine::Task<> Enter(engine::CancellationToken token) override;
    engine::Task<> Exit(engine::CancellationToken token) override;

protected:
    virtual void OnNextDeckClick();
    virtual void OnDeckClick() { _tap.Complete(Tap::Deck); }

private:
    enum class Tap { Deck, NextDeck };
    void ListenToTaps();
    void StopListening();

    engine::CompletionSource<Tap> _tap;
    engine::Subscriptions _subscriptions;
    const BetChoice _betChoice;
    engine::Inject<IDeckClickController> _deckClickController;
    engine::Inject<IBlackJackTable> _table;
    engine::Inject<Boot::IAnalyticService> _analyticService;
};

}
