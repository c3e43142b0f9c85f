#pragma once

#include "features/blackjack/IAutoRollService.hpp"
#include "features/blackjack/states/BlackJackState.hpp"
#include "features/blackjack/states/SimulatedDetours.hpp"

namespace Features::BlackJack {

class BlackJackSimulationBeforeClickState final : public BlackJackState {
public:
    engine::Task<> Enter(engine::CancellationToken token) override;

private:
    engine::Inject<SimulatedDetours> _detours;
    engine::Inject<IAutoRollService> _autoRollService;
};

}
