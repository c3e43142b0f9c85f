#include "features/shop/purchases/PurchaseConfirmation.hpp"

#include "engine/base/AtEnd.hpp"
#include "engine/templates/Templates.hpp"

namespace Features::Shop {

using namespace engine;

Task<bool> PurchaseConfirmationView::Ask(std::string price) {
    _price->SetText(std::move(price));
    CompletionSource<bool> answer;
    const Subscription bought = _buyButton->Clicked.Subscribe([answer] { answer.Complete(true); });
    const Subscription cancelled = _cancelButton->Clicked.Subscribe([answer] { answer.Complete(false); });
    co_return co_await answer.Wait(DestroyToken());
}

Task<bool> PurchaseConfirmation::Confirm(std::string price) {
    const Ref<PurchaseConfirmationView> window =
        TemplateHandle("shop/PurchaseConfirmation").Instantiate<PurchaseConfirmationView>(_canvas->UIRoot());
    const AtEnd closed([window] {
        if (window)
            window->Holder().Destroy();
    });
    co_return co_await window->Ask(std::move(price));
}

}
