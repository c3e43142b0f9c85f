#pragma once

#include "balance/IGameConfigProvider.hpp"
#include "engine/scopes/Inject.hpp"
#include "features/kingdom/IBiomeService.hpp"
#include "features/shop/panel/ShopFactory.hpp"
#include "ui/panels/IPanelService.hpp"

namespace Features::Shop {

// Puts the shop's button on the table, from the second kingdom on.
class ShopButtonObserver final : public engine::Object {
public:
    void Initialize();

private:
    void WatchTable();
    void AddButton();

    engine::Subscriptions _kingdom, _panels;
    engine::Inject<ShopFactory> _shopFactory;
    engine::Inject<Balance::IGameConfigProvider> _gameConfigProvider;
    engine::Inject<Kingdom::IBiomeService> _biomeService;
    engine::Inject<Ui::IPanelService> _panelService;
};

}
