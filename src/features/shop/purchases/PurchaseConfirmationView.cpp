#include "features/shop/purchases/PurchaseConfirmationView.hpp"

#include "engine/base/Event.hpp"
#include "engine/tasks/Task.hpp"

namespace Features::Shop {

using namespace engine;

Task<bool> PurchaseConfirmationView::Ask(std::string price) {
    _price->SetText(std::move(price));
    CompletionSource<bool> answer;
    const Subscription bought = _buyButton->Clicked.Subscribe([answer] { answer.Complete(true); });
    const Subscription cancelled = _cancelButton->Clicked.Subscribe([answer] { answer.Complete(false); });
    OfferToWhoLooksUp();
    co_return co_await answer.Wait(DestroyToken());
}

Task<> PurchaseConfirmationView::OfferToWhoLooksUp() {
    constexpr double restSeconds = 0.6;
    _buyButton->SetInteractable(false);
    const auto looksUp = [this, place = _input->Place()] {
        return _input->SecondsAtRest() > restSeconds || !_input->IsNear(_input->Place(), place);
    };
    co_await Until(looksUp, DestroyToken());
    _buyButton->SetInteractable(true);
}

}
