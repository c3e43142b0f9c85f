#pragma once

#include "features/blackjack/states/BetChoice.hpp"
#include "features/blackjack/states/BlackJackState.hpp"
#include "presentation/sounds/ISoundsService.hpp"

namespace Features::BlackJack {

// The player has tapped the bet button.
class BlackJackChangeSetNextDeckState final : public BlackJackState {
public:
    engine::Task<> Enter(engine::CancellationToken token) override;

private:
    const BetChoice _betChoice;
    engine::Inject<Presentation::ISoundsService> _soundsService;
};

}
