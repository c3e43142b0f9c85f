#pragma once

#include "features/blackjack/IBlackJackGameService.hpp"
#include "features/blackjack/IBlackJackInputToUIService.hpp"
#include "features/blackjack/decks/CardsToDraw.hpp"
#include "features/blackjack/states/BetPopUp.hpp"
#include "presentation/sounds/ISoundsService.hpp"

namespace Features::BlackJack {

// Raises the bet for a tap that comes before the table waits for one: at once, unless a hand lies there,
// since all numbers around it tell what it pays. Whatever the player taps meanwhile, the next hand costs what
// he has chosen.
class EarlyBet final : public engine::Object {
public:
    void Listen() {
        _taps = _table->NextDeckPointerDown().Subscribe([this] { OnTap(); });
    }

private:
    engine::Task<> OnTap();
    // From the tap on the deck on, even before the server has taken the bet.
    bool IsHandPlayed() const;

    const BetPopUp _betPopUp;
    int _waitingTaps = 0;
    engine::Subscription _taps;
    engine::Inject<engine::Scope> _scope;
    engine::Inject<IBlackJackTable> _table;
    engine::Inject<CardsToDraw> _cardsToDraw;
    engine::Inject<IBlackJackInputToUIService> _inputService;
    engine::Inject<IBlackJackGameService> _gameService;
    engine::Inject<Presentation::ISoundsService> _soundsService;
};

}
