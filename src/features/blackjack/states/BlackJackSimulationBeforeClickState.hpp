#pragma once

#include "features/blackjack/IAutoRollService.hpp"
#include "features/blackjack/states/BlackJackState.hpp"
#include "features/blackjack/states/SimulatedDetours.hpp"

namespace Features::BlackJack {

// While the game plays by itself, this is where it may leave for another mode in place of a hand.
class BlackJackSimulationBeforeClickState final : public BlackJackState {
public:
    engine::Task<> Enter(engine::CancellationToken token) override;

private:
    engine::Inject<SimulatedDetours> _detours;
    engine::Inject<IAutoRollService> _autoRollService;
};

}
