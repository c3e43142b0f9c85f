#pragma once

#include "features/blackjack/IBlackJackTable.hpp"
#include "features/blackjack/energy/IEnergyService.hpp"
#include "features/blackjack/states/BlackJackState.hpp"

namespace Features::BlackJack {

// Without energy the table waits, else the next hand can come.
class BlackJackResolveEnergyState final : public BlackJackState {
public:
    engine::Task<> Enter(engine::CancellationToken token) override;

private:
    engine::Inject<IEnergyService> _energyService;
    engine::Inject<IBlackJackTable> _table;
};

}
