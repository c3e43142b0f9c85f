#pragma once

#include "features/blackjack/IBlackJackCustomRewardsScenarioService.hpp"
#include "features/blackjack/IBlackJackTable.hpp"
#include "features/blackjack/IDeckLevelsService.hpp"
#include "features/blackjack/energy/IEnergyService.hpp"
#include "features/blackjack/states/BlackJackState.hpp"

namespace Features::BlackJack {

// The end of a hand: whether the energy is enough for another one. If not, a window will offer more, when the
// last coins are in the purse.
class BlackJackFinalStateResolver final : public BlackJackState {
public:
    engine::Task<> Enter(engine::CancellationToken token) override;

private:
    bool IsBetCovered();

    engine::Inject<IBlackJackTable> _table;
    engine::Inject<IEnergyService> _energyService;
    engine::Inject<IDeckLevelsService> _deckLevelsService;
    engine::Inject<IBlackJackCustomRewardsScenarioService> _scenarios{
        IBlackJackCustomRewardsScenarioService::PostRewardsScenario};
};

}
