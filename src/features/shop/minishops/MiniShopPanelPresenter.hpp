#pragma once

#include "features/shop/IShopBalanceService.hpp"
#include "features/shop/IShopDataService.hpp"
#include "features/shop/minishops/MiniShopPanel.hpp"
#include "features/shop/minishops/MiniShopService.hpp"
#include "features/shop/panel/ShopProductCardView.hpp"
#include "features/shop/purchases/ISaleService.hpp"
#include "foundation/values/DateTimeCounter.hpp"
#include "ui/panels/PanelPresenter.hpp"

namespace Features::Shop {

// Sells what the mode that is played runs on.
class MiniShopPanelPresenter final : public Ui::PanelPresenter<MiniShopPanel> {
public:
    engine::Task<> Initialize() override;

private:
    void AddCard(const MiniShopData& product);
    void ShowAvailable(const MiniShopData& product, const engine::Ref<ShopProductCardView>& card) const;
    engine::Task<> Buy(MiniShopData product, engine::Ref<ShopProductCardView> card);

    engine::Inject<Foundation::DateTimeCounter> _dateTimeCounter;
    engine::Inject<MiniShopService> _miniShopService;
    engine::Inject<IShopDataService> _shopDataService;
    engine::Inject<ISaleService> _saleService;
    engine::Inject<IShopBalanceService> _shopBalanceService;
};

// Makes the small shop of a mode known: its panel, and the table of what it sells.
void AddMiniShop(Global::PanelName panelName, const char* table, ProductPlacement placement);

}
