#include "features/shop/purchases/PurchasesInstaller.hpp"

#include "boot/start/StartPlan.hpp"
#include "engine/templates/ComponentTypes.hpp"
#include "features/shop/purchases/GoodsOnSale.hpp"
#include "features/shop/purchases/InAppResultPanelPresenter.hpp"
#include "features/shop/purchases/InAppService.hpp"
#include "features/shop/purchases/PurchaseConfirmation.hpp"
#include "features/shop/purchases/PurchaseConfirmationView.hpp"
#include "features/shop/purchases/SaleService.hpp"
#include "ui/panels/PanelPresenterTypes.hpp"

namespace Features::Shop {

void InstallPurchases(engine::Scope& scope) {
    scope.Bind<GoodsOnSale>();
    scope.Bind<InAppService, IInAppService>();
    scope.Bind<SaleService, ISaleService>();
    scope.Bind<PurchaseConfirmation, Publisher::IPurchaseConfirmation>();
    scope.Bind<PurchasesSaveLoadService>();
    scope.Bind<PromisedGoods>();
    auto& start = scope.Get<Boot::StartPlan>();
    start.AddSave<PurchasesSaveLoadService, PromisedGoods>();
    start.At(Boot::StartMoment::Player, &IInAppService::Initialize);
}

void AddPurchases() {
    engine::ComponentTypes::Add<PurchaseConfirmationView>();
    Ui::PanelPresenterTypes::Add<InAppResultPanelPresenter>(Global::PanelName::InAppResultPanel);
}

}
