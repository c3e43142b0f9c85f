#pragma once

#include "features/blackjack/IAutoRollService.hpp"
#include "features/blackjack/bets/INextDeckStorage.hpp"
#include "features/blackjack/energy/IEnergyService.hpp"
#include "features/blackjack/states/BlackJackState.hpp"
#include "features/blackjack/states/EnergyOffer.hpp"

namespace Features::BlackJack {

// The energy no longer covers the bet.
class BlackJackEnergyDeckChangerState final : public BlackJackState {
public:
    engine::Task<> Enter(engine::CancellationToken token) override;

private:
    const EnergyOffer _energyOffer;
    engine::Inject<IEnergyService> _energyService;
    engine::Inject<IAutoRollService> _autoRollService;
    engine::Inject<INextDeckStorage> _nextDeckStorage;
};

}
