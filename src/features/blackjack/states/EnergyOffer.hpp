#pragma once

#include "balance/IGameConfigProvider.hpp"
#include "features/blackjack/energy/IEnergyService.hpp"
#include "presentation/texts/IDisappearingTextService.hpp"
#include "ui/scenarios/ISinglePanelScenarioService.hpp"

namespace Features::BlackJack {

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

}
