#pragma once

#include "features/blackjack/energy/IEnergyService.hpp"
#include "features/blackjack/states/BlackJackState.hpp"
#include "features/blackjack/states/EnergyOffer.hpp"
#include "savesystem/IPlayerSaveLoadService.hpp"

namespace Features::BlackJack {

// The last energy was played.
class BlackJackEnergyEndState final : public BlackJackState {
public:
    engine::Task<> Enter(engine::CancellationToken token) override;

private:
    const EnergyOffer _energyOffer;
    engine::Inject<IEnergyService> _energyService;
    engine::Inject<SaveSystem::IPlayerSaveLoadService> _playerSaveLoadService;
};

}
