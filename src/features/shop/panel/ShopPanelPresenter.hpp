#pragma once

#include "engine/scopes/Inject.hpp"
#include "features/shop/IShopBalanceService.hpp"
#include "features/shop/IShopDataService.hpp"
#include "features/shop/IShopService.hpp"
#include "features/shop/panel/ShopFactory.hpp"
#include "features/shop/panel/ShopPanel.hpp"
#include "features/shop/purchases/ISaleService.hpp"
#include "ui/panels/PanelPresenter.hpp"

#include <map>
#include <span>

namespace Features::Shop {

class ShopPanelPresenter final : public Ui::PanelPresenter<ShopPanel> {
public:
    engine::Task<> Initialize() override;
    engine::Task<> OnClosed() override;
    // Scrolls the shelves as soon as they are filled: 1 is their top, 0 their end. A visit that has ended
    // before, such as a tap that led elsewhere, leaves them alone.
    engine::Task<> SetupScrollPositionNormalizeValue(float value, engine::Task<> visit);

private:
    void AddOffers();
    void AddOffer(const ShopOffersData& offer);
    // When it opens, was bought or has a new period.
    void SetupOfferView(const ShopOffersData& offer);
    engine::Task<> BuyOffer(ShopOffersData offer);
    void AddSection(const std::string& title, std::span<const ShopSectionsData> products);
    void AddCard(engine::SceneObject& line, const ShopSectionsData& product);
    void BuyCard(const ShopSectionsData& product, const engine::Ref<engine::Button>& button);

    bool _isInitialized = false;
    std::map<std::string, engine::Ref<ShopOfferView>> _offerViews; // by the offers' ids
    engine::Inject<ShopFactory> _shopFactory;
    engine::Inject<IShopService> _shopService;
    engine::Inject<IShopDataService> _shopDataService;
    engine::Inject<IShopBalanceService> _shopBalanceService;
    engine::Inject<ISaleService> _saleService;
};

}
