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
    // Not before a tap would be heard: where he has tapped already, that takes longer.
    const auto looksUp = [this, place = _input->Place()] {
        const Vector2 finger = _input->Place();
        return !_input->IsNear(finger, place) ||
               (_input->SecondsAtRest() > restSeconds && _input->WasRead(finger, _input->FindAt(finger)));
    };
    co_await Until([&] { return _buyButton->IsRead() && looksUp(); }, DestroyToken());
    _buyButton->SetInteractable(true);
}

}
