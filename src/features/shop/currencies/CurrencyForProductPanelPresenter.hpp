#pragma once

#include "balance/IGlobalBalanceService.hpp"
#include "boot/IAnalyticService.hpp"
#include "engine/scopes/Inject.hpp"
#include "features/kingdom/IBiomeService.hpp"
#include "features/shop/IShopDataService.hpp"
#include "features/shop/ShopTables.hpp"
#include "features/shop/currencies/CurrencyForProductPanel.hpp"
#include "features/shop/purchases/ISaleService.hpp"
#include "ui/panels/IPanelService.hpp"
#include "ui/panels/PanelPresenter.hpp"

namespace Features::Shop {

// Sells as much of a currency as the kingdom's row says.
class CurrencyForProductPanelPresenter : public Ui::PanelPresenter<CurrencyForProductPanel> {
public:
    engine::Task<> Initialize() override;

protected:
    CurrencyForProductPanelPresenter(const char* table, const char* popupName)
        : _table(table),
          _popupName(popupName) {}
    virtual Rewards::SharedReward RewardOf(std::int64_t amount) const = 0;
    // For a player who has got some in another way. One who is just buying keeps the panel until he has.
    engine::Task<> Withdraw();

private:
    engine::Task<> Buy();

    const char* const _table;
    const char* const _popupName;
    Rewards::SharedReward _reward;
    std::string _productId;
    engine::Task<> _purchase;
    engine::Inject<Balance::IGlobalBalanceService> _globalBalanceService;
    engine::Inject<Kingdom::IBiomeService> _biomeService;
    engine::Inject<IShopDataService> _shopDataService;
    engine::Inject<ISaleService> _saleService;
    engine::Inject<Ui::IPanelService> _panelService;
    engine::Inject<Boot::IAnalyticService> _analyticService;
};

// Makes the panels known.
void AddCurrencyPanels();

}
