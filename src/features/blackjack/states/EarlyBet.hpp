#pragma once

#include "features/blackjack/IBlackJackInputToUIService.hpp"
#include "features/blackjack/states/BetChoice.hpp"
#include "presentation/sounds/ISoundsService.hpp"

namespace Features::BlackJack {

// Raises the bet for a tap that comes before the table waits for one. A hand that is being played keeps the
// bet that was paid for it.
class EarlyBet final : public engine::Object {
public:
    void Listen() {
        _taps = _table->NextDeckPointerDown().Subscribe([this] { OnTap(); });
    }

private:
    void OnTap();

    const BetChoice _betChoice;
    engine::Subscription _taps;
    engine::Inject<IBlackJackTable> _table;
    engine::Inject<IBlackJackInputToUIService> _inputService;
    engine::Inject<Presentation::ISoundsService> _soundsService;
};

}
