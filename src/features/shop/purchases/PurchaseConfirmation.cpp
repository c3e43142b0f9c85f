#include "features/shop/purchases/PurchaseConfirmation.hpp"

#include "engine/base/AtEnd.hpp"
#include "engine/templates/Templates.hpp"
#include "features/shop/purchases/PurchaseConfirmationView.hpp"
#include "ui/panels/IPanelAnimation.hpp"

namespace Features::Shop {

using namespace engine;

Task<bool> PurchaseConfirmation::Confirm(std::string price) {
    const Ref<PurchaseConfirmationView> window =
        TemplateHandle("shop/PurchaseConfirmation").Instantiate<PurchaseConfirmationView>(_canvas->UIRoot());
    const AtEnd closed([window] { Close(window); });
    _goods->ShowIn(*window->Goods);
    window->Get<Ui::IPanelAnimation>()->Show();
    co_return co_await window->Ask(std::move(price));
}

Task<> PurchaseConfirmation::Close(Ref<PurchaseConfirmationView> window) {
    if (!window)
        co_return;
    co_await window->Get<Ui::IPanelAnimation>()->Hide();
    if (window)
        window->Holder().Destroy();
}

}
