#pragma once

#include "features/blackjack/IBlackJackTable.hpp"
#include "features/blackjack/states/BlackJackState.hpp"
#include "features/blackjack/states/EnergyOffer.hpp"
#include "savesystem/IPlayerSaveLoadService.hpp"

namespace Features::BlackJack {

// The last energy was played. The coins that it won are in the purse before a window covers the table.
class BlackJackEnergyEndState final : public BlackJackState {
public:
    engine::Task<> Enter(engine::CancellationToken token) override;

private:
    const EnergyOffer _energyOffer;
    engine::Inject<IBlackJackTable> _table;
    engine::Inject<SaveSystem::IPlayerSaveLoadService> _playerSaveLoadService;
};

}
