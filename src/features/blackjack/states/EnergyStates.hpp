#pragma once

#include "balance/IGameConfigProvider.hpp"
#include "features/blackjack/IAutoRollService.hpp"
#include "features/blackjack/IBlackJackInputToUIService.hpp"
#include "features/blackjack/IDeckClickController.hpp"
#include "features/blackjack/energy/IEnergyService.hpp"
#include "features/blackjack/states/BetPopUp.hpp"
#include "features/blackjack/states/SimulatedDetours.hpp"
#include "features/shop/IOfferStarterPackObserver.hpp"
#include "presentation/sounds/ISoundsService.hpp"
#include "presentation/texts/IDisappearingTextService.hpp"
#include "savesystem/IPlayerSaveLoadService.hpp"
#include "ui/scenarios/ISinglePanelScenarioService.hpp"

namespace Features::BlackJack {

// The steps that keep the player able to play: they lower a bet that he can't pay, offer energy, and wait for
// it.

class BlackJackResolveEnergyState final : public BlackJackState {
public:
    engine::Task<> Enter(engine::CancellationToken token) override;

private:
    engine::Inject<IEnergyService> _energyService;
};

// Offers energy for a product, when there is a shop.
class EnergyOffer final {
public:
    // For a tap, which may come at a wrong moment. Without a shop it is answered by a message.
    engine::Task<> OpenByTap();
    engine::Task<> Open() const;

private:
    bool IsShopOpen() const { return _gameConfigProvider->GameConfigData().ShopEnable; }
    void TellWhenEnergyComes();

    double _nextMessage = 0;
    engine::Inject<IEnergyService> _energyService;
    engine::Inject<Balance::IGameConfigProvider> _gameConfigProvider;
    engine::Inject<Ui::ISinglePanelScenarioService> _panelScenarios;
    engine::Inject<Presentation::IDisappearingTextService> _disappearingTexts;
};

class BlackJackWaitForEnergyState final : public BlackJackState {
public:
    engine::Task<> Enter(engine::CancellationToken token) override;
    engine::Task<> Exit(engine::CancellationToken token) override;

private:
    engine::Task<> OfferStarterPack();
    void OnEnergyValueChanged();
    void OnNextDeckClick();

    engine::CompletionSource<> _energyChange;
    engine::Subscriptions _energySubscription, _tapSubscriptions;
    EnergyOffer _energyOffer;
    const BetPopUp _betPopUp;
    engine::Inject<SimulatedDetours> _detours;
    engine::Inject<IEnergyService> _energyService;
    engine::Inject<INextDeckStorage> _nextDeckStorage;
    engine::Inject<IAutoRollService> _autoRollService;
    engine::Inject<IBlackJackInputToUIService> _inputService;
    engine::Inject<IBlackJackTable> _table;
    engine::Inject<IDeckClickController> _deckClickController;
    engine::Inject<Shop::IOfferStarterPackObserver> _starterPackObserver;
    engine::Inject<SaveSystem::IPlayerSaveLoadService> _playerSaveLoadService;
};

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

// The last energy was played.
class BlackJackEnergyEndState final : public BlackJackState {
public:
    engine::Task<> Enter(engine::CancellationToken token) override;

private:
    const EnergyOffer _energyOffer;
    engine::Inject<SaveSystem::IPlayerSaveLoadService> _playerSaveLoadService;
};

class BlackJackChangeSetNextDeckState final : public BlackJackState {
public:
    engine::Task<> Enter(engine::CancellationToken token) override;

private:
    engine::Inject<INextDeckStorage> _nextDeckStorage;
    engine::Inject<Presentation::ISoundsService> _soundsService;
};

}
