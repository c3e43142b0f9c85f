#include "features/offers/choices/OfferPickOnePanelPresenter.hpp"

namespace Features::Offers {

using namespace engine;

Task<> OfferPickOnePanelPresenter::Initialize() {
    _sales->ShowTime(*Panel());
    const OfferPickOneDefinitionData& offer = _offerService->Definition();
    const auto bundles = offer.Bundles(), products = offer.Products();
    for (std::size_t index = 0; index < bundles.size(); ++index)
        _sales->ShowRewards(*Panel()->RewardRoots.at(index), bundles[index],
                            OfferSales::RewardsOrder::Reversed);
    for (std::size_t index = 0; index < products.size(); ++index) {
        const auto button = ButtonAt(index);
        _sales->ShowPrice(*button, products[index]);
        button->SetPriceState();
        _subscriptions += button->Button()->Clicked.Subscribe([this, index] { Buy(index); });
    }
    Panel()->Goods->Play();
    return {};
}

Ref<Shop::ShopProductButtonView> OfferPickOnePanelPresenter::ButtonAt(std::size_t index) const {
    const auto& buttons = Panel()->ShopButtons;
    return index < buttons.size() ? buttons[index] : Panel()->BuyAllButton;
}

Task<> OfferPickOnePanelPresenter::Buy(std::size_t index) {
    if (_offerService->IsClaimed())
        co_return; // it ends in a moment
    const auto bundles = _offerService->Definition().Bundles();
    const bool isAll = index == bundles.size();
    Rewards::RewardsList rewards;
    for (std::size_t each = 0; each < bundles.size(); ++each)
        if (isAll || each == index)
            rewards.push_back(_sales->RewardOf(bundles[each]));
    const bool isSold =
        co_await _sales->Sell({.ProductId = _offerService->Definition().Products()[index],
                               .Rewards = std::move(rewards),
                               .Reason = _sales->ReasonOf(isAll ? "Full Pack" : std::to_string(index)),
                               .Record =
                                   [self = Share(this)](const std::string& purchaseId) {
                                       return self->_offerService->ConfirmClaim(purchaseId);
                                   },
                               .ShowSold =
                                   [self = Share(this), index] {
                                       self->ShowSold(index);
                                       return Task<>();
                                   },
                               .Panel = Panel(),
                               .Button = ButtonAt(index)->Button()});
    if (isSold)
        co_await _sales->EndRun();
}

void OfferPickOnePanelPresenter::ShowSold(std::size_t index) {
    if (!Panel())
        return;
    const auto& buttons = Panel()->ShopButtons;
    for (std::size_t each = 0; each < buttons.size(); ++each)
        if (each == index || index == buttons.size())
            buttons[each]->SetClaimedState();
    if (index == buttons.size())
        Panel()->BuyAllButton->Holder().SetActive(false);
}

}
