#pragma once

#include "features/blackjack/IBlackJackGameService.hpp"
#include "features/blackjack/decks/IDeckDataService.hpp"
#include "features/blackjack/states/BlackJackState.hpp"

namespace Features::BlackJack {

// Brings the cards, and the hands that a new player is dealt first.
class BlackJackSetupDeckState final : public BlackJackState {
public:
    engine::Task<> Enter(engine::CancellationToken token) override;

private:
    engine::Inject<IBlackJackGameService> _gameService;
    engine::Inject<IDeckDataService> _deckDataService;
};

}
