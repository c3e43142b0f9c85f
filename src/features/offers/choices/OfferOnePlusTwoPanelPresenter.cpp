#include "features/offers/choices/OfferOnePlusTwoPanelPresenter.hpp"

#include <ranges>

namespace Features::Offers {

using namespace engine;

Task<> OfferOnePlusTwoPanelPresenter::Initialize() {
    _sales->ShowTime(*Panel());
    const auto bundles = _offerService->Definition().Bundles();
    const auto& buttons = Panel()->ShopButtons;
    for (std::size_t index = 0; index < bundles.size(); ++index) {
        _sales->ShowRewards(*Panel()->RewardRoots.at(index), bundles[index],
                            OfferSales::RewardsOrder::Reversed);
        _subscriptions += buttons.at(index)->Button()->Clicked.Subscribe([this, index] { Take(index); });
    }
    _sales->ShowPrice(*buttons[0], _offerService->Definition().ProductId);
    ShowStates();
    Panel()->Goods->Play();
    return {};
}

void OfferOnePlusTwoPanelPresenter::ShowStates() {
    const auto& buttons = Panel()->ShopButtons;
    for (std::size_t index = 0; index < buttons.size(); ++index)
        if (_offerService->IsOfferWasClaimed(index)) {
            if (buttons[index]->CurrentState() != Shop::ShopButtonState::Claimed)
                buttons[index]->SetClaimedState();
        } else if (_offerService->IsOfferWasBought())
            buttons[index]->SetFreeState();
        else if (index == 0)
            buttons[index]->SetPriceState();
        else
            buttons[index]->SetFreeLockedState();
}

Task<> OfferOnePlusTwoPanelPresenter::ShowClaimed(std::size_t index) {
    if (Panel())
        Panel()->ShopButtons[index]->SetClaimedState();
    return {};
}

Rewards::RewardsList OfferOnePlusTwoPanelPresenter::FreeGifts() const {
    Rewards::RewardsList gifts;
    for (const std::string& bundle : _offerService->Definition().Bundles() | std::views::drop(1))
        gifts.push_back(_sales->RewardOf(bundle));
    return gifts;
}

Task<> OfferOnePlusTwoPanelPresenter::Take(std::size_t index) {
    const bool isPaid = !_offerService->IsOfferWasBought();
    if (_offerService->IsOfferWasClaimed(index) || (isPaid && index > 0))
        co_return;
    const bool isTaken =
        co_await _sales->Sell({.ProductId = isPaid ? _offerService->Definition().ProductId : "",
                               .Rewards = {_sales->RewardOf(_offerService->Definition().Bundles()[index])},
                               .Gifts = isPaid ? FreeGifts() : Rewards::RewardsList(),
                               .Reason = _offerService->ReasonOf(index),
                               .Record =
                                   [self = Share(this), isPaid, index](const std::string& purchaseId) {
                                       return isPaid ? self->_offerService->ConfirmBuy(purchaseId)
                                                     : self->_offerService->ClaimOffer(index);
                                   },
                               .ShowSold = [self = Share(this), index] { return self->ShowClaimed(index); },
                               .Panel = Panel(),
                               .Button = Panel()->ShopButtons[index]->Button()});
    if (isTaken && Panel())
        ShowStates(); // the gifts unlock when the player is back from what he has bought
    if (isTaken && _offerService->IsClaimed())
        co_await _sales->EndRun();
}

}
