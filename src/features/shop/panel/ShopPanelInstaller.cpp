#include "features/shop/panel/ShopPanelInstaller.hpp"

#include "boot/start/StartPlan.hpp"
#include "engine/templates/ComponentTypes.hpp"
#include "features/shop/panel/ShopButtonObserver.hpp"
#include "features/shop/panel/ShopCategoryView.hpp"
#include "features/shop/panel/ShopMoneyPanelScenarioMonoComponent.hpp"
#include "features/shop/panel/ShopPanelPresenter.hpp"
#include "features/shop/panel/ShopPanelScrollLineObserver.hpp"
#include "features/shop/purchases/ProductSellers.hpp"
#include "ui/panels/PanelPresenterTypes.hpp"

#include <algorithm>

namespace Features::Shop {

void InstallShopPanel(engine::Scope& scope) {
    scope.Bind<ShopFactory>();
    scope.Bind<ShopButtonObserver>();
    scope.Get<Boot::StartPlan>().At(Boot::StartMoment::Shop, &ShopButtonObserver::Initialize);
}

namespace {

Rewards::SharedReward CardReward(engine::Scope& project, const std::string& productId) {
    for (const auto& [title, products] : project.Get<IShopDataService>().GetSections())
        for (const ShopSectionsData& product : products)
            if (product.ProductId == productId)
                return project.Get<IShopBalanceService>().GetShopSectionProduct(product);
    return nullptr;
}

const ShopOffersData* TopOffer(engine::Scope& project, const std::string& productId) {
    const auto& offers = project.Get<IShopDataService>().GetOffers();
    const auto offer = std::ranges::find(offers, productId, &ShopOffersData::ProductId);
    return offer == offers.end() ? nullptr : &*offer;
}

Rewards::SharedReward TopOfferReward(engine::Scope& project, const std::string& productId) {
    const ShopOffersData* offer = TopOffer(project, productId);
    return offer ? project.Get<IShopBalanceService>().GetShopOfferReward(*offer) : nullptr;
}

engine::Task<> RecordTopOffer(engine::Scope& project, const std::string& productId,
                              const std::string& purchaseId) {
    const ShopOffersData* offer = TopOffer(project, productId);
    return offer ? project.Get<IShopService>().ConfirmBuy(*offer, purchaseId) : engine::Task<>();
}

}

void AddShopPanels() {
    ProductSellers::Add(ProductPlacement::Shop_Sections, &CardReward);
    ProductSellers::Add(ProductPlacement::Shop_Offers, &TopOfferReward, &RecordTopOffer);
    engine::ComponentTypes::Add<HorizontalSnapScroller, ShopCategoryView, ShopMoneyPanelScenarioMonoComponent,
                                ShopOfferView, ShopPanelScrollLineObserver, ShopProductCardView>();
    Ui::PanelPresenterTypes::Add<ShopPanelPresenter>(Global::PanelName::ShopPanel);
}

}
