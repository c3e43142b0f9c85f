#include "features/offers/packs/OfferPackPanelPresenter.hpp"

#include <fmt/format.h>

namespace Features::Offers {

using namespace engine;

Task<> OfferPackPanelPresenter::Initialize() {
    const OfferPackProductsData& product = _offerService->Product();
    _sales->ShowTime(*Panel());
    _sales->ShowRewards(*Panel()->RewardRoot, product.BundleRewardId, OfferSales::RewardsOrder::Table);
    _sales->ShowPrice(*Panel()->Button, product.ProductId);
    Panel()->Button->SetPriceState();
    ShowAvailable();
    Panel()->Goods->Play();
    _subscriptions += Panel()->Button->Button()->Clicked.Subscribe([this] { Buy(); });
    return {};
}

void OfferPackPanelPresenter::ShowAvailable() {
    const int most = _offerService->GetAvailableMaxCount();
    Panel()->AvailableRoot->SetActive(_offerService->NeedToShowAvailable());
    Panel()->AvailableText->SetText(
        fmt::format("{0}/{1}  Available", std::max(most - _offerService->GetPurchaseCount(), 0), most));
}

Task<> OfferPackPanelPresenter::Buy() {
    if (_offerService->IsClaimed())
        co_return; // it ends in a moment
    const OfferPackProductsData product = _offerService->Product();
    const bool isSold = co_await _sales->Sell(
        {.ProductId = product.ProductId,
         .Rewards = {_sales->RewardOf(product.BundleRewardId)},
         .Reason = _sales->ReasonOf(""),
         .Record = [self = Share(this)](
                       const std::string& purchaseId) { return self->_offerService->ConfirmBuy(purchaseId); },
         .ShowSold = [self = Share(this)] { return self->ShowSold(); },
         .Panel = Panel(),
         .Button = Panel()->Button->Button()});
    if (isSold && _offerService->IsClaimed())
        co_await _sales->EndRun();
}

Task<> OfferPackPanelPresenter::ShowSold() {
    if (!Panel())
        return {};
    ShowAvailable();
    Panel()->Animation->PlayPumpAnimation();
    if (_offerService->IsClaimed())
        Panel()->Button->SetClaimedState();
    return {};
}

}
