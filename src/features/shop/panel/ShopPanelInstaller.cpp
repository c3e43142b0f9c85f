#include "features/shop/panel/ShopPanelInstaller.hpp"

#include "boot/start/StartPlan.hpp"
#include "engine/templates/ComponentTypes.hpp"
#include "features/shop/panel/ShopButtonObserver.hpp"
#include "features/shop/panel/ShopCategoryView.hpp"
#include "features/shop/panel/ShopMoneyPanelScenarioMonoComponent.hpp"
#include "features/shop/panel/ShopPanelPresenter.hpp"
#include "features/shop/panel/ShopPanelScrollLineObserver.hpp"
#include "ui/panels/PanelPresenterTypes.hpp"

namespace Features::Shop {

void InstallShopPanel(engine::Scope& scope) {
    scope.Bind<ShopFactory>();
    scope.Bind<ShopButtonObserver>();
    scope.Get<Boot::StartPlan>().At(Boot::StartMoment::Shop, &ShopButtonObserver::Initialize);
}

void AddShopPanels() {
    engine::ComponentTypes::Add<HorizontalSnapScroller, ShopCategoryView, ShopMoneyPanelScenarioMonoComponent,
                                ShopOfferView, ShopPanelScrollLineObserver, ShopProductCardView>();
    Ui::PanelPresenterTypes::Add<ShopPanelPresenter>(Global::PanelName::ShopPanel);
}

}
