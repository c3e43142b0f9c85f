#pragma once

#include "balance/IGameConfigProvider.hpp"
#include "engine/scopes/Inject.hpp"
#include "ui/scenarios/ISinglePanelScenarioService.hpp"

namespace Features::BlackJack {

// Offers energy for a product, when there is a shop.
class EnergyOffer final {
public:
    // For a tap, which may come at a wrong moment.
    engine::Task<> OpenByTap() const;
    engine::Task<> Open() const;

private:
    bool IsShopOpen() const { return _gameConfigProvider->GameConfigData().ShopEnable; }

    engine::Inject<Balance::IGameConfigProvider> _gameConfigProvider;
    engine::Inject<Ui::ISinglePanelScenarioService> _panelScenarios;
};

}
