#pragma once

#include "features/blackjack/IAutoRollService.hpp"
#include "features/blackjack/IBlackJackInputToUIService.hpp"
#include "features/blackjack/IBlackJackTable.hpp"
#include "features/blackjack/IDeckClickController.hpp"
#include "features/blackjack/bets/INextDeckStorage.hpp"
#include "features/blackjack/energy/IEnergyService.hpp"
#include "features/blackjack/states/BetChoice.hpp"
#include "features/blackjack/states/BlackJackState.hpp"
#include "features/blackjack/states/EnergyOffer.hpp"
#include "features/blackjack/states/SimulatedDetours.hpp"
#include "features/offers/IOfferStarterPackObserver.hpp"
#include "savesystem/IPlayerSaveLoadService.hpp"

namespace Features::BlackJack {

// There is no energy. The deck and the bet button offer some until it comes.
class BlackJackWaitForEnergyState final : public BlackJackState {
public:
    engine::Task<> Enter(engine::CancellationToken token) override;
    engine::Task<> Exit(engine::CancellationToken token) override;

private:
    engine::Task<> OfferStarterPack();
    void OnEnergyValueChanged();

    engine::CompletionSource<> _energyChange;
    engine::Subscriptions _energySubscription, _tapSubscriptions;
    const EnergyOffer _energyOffer;
    const BetChoice _betChoice;
    engine::Inject<SimulatedDetours> _detours;
    engine::Inject<IEnergyService> _energyService;
    engine::Inject<INextDeckStorage> _nextDeckStorage;
    engine::Inject<IAutoRollService> _autoRollService;
    engine::Inject<IBlackJackInputToUIService> _inputService;
    engine::Inject<IBlackJackTable> _table;
    engine::Inject<IDeckClickController> _deckClickController;
    engine::Inject<Offers::IOfferStarterPackObserver> _starterPackObserver;
    engine::Inject<SaveSystem::IPlayerSaveLoadService> _playerSaveLoadService;
};

}
