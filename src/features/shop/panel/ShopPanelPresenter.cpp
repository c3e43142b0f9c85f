#include "features/shop/panel/ShopPanelPresenter.hpp"

#include "engine/drawing/Sprites.hpp"
#include "engine/layout/LayoutGroup.hpp"
#include "engine/tasks/FrameLoop.hpp"
#include "foundation/tasks/Tolerate.hpp"
#include "foundation/text/TextToLettersConverter.hpp"

#include <algorithm>

namespace Features::Shop {

using namespace engine;
using Foundation::MetaDataCreator;
using Foundation::TextToLettersConverter;

namespace {

constexpr std::size_t cardsInLine = 3;

}

Task<> ShopPanelPresenter::Initialize() {
    AddOffers();
    for (const auto& [title, products] : _shopDataService->GetSections())
        AddSection(title, products);
    SceneObject& shelves = Panel()->InAppRoot->Holder();
    LayoutGroup::RebuildBelow(shelves); // whoever opens the shop may want to scroll at once
    Panel()->InAppRoot->Play();
    _isInitialized = true;
    return {};
}

Task<> ShopPanelPresenter::OnClosed() {
    _isInitialized = false;
    _offerViews.clear();
    return PanelPresenter::OnClosed();
}

void ShopPanelPresenter::AddOffers() {
    bool hasOffers = false;
    for (const ShopOffersData& offer : _shopDataService->GetOffers())
        hasOffers |= Foundation::Tolerate<Log::Shop>("An offer is left out:", [&] { AddOffer(offer); });
    Panel()->OfferRoot->Holder().SetActive(hasOffers);
    if (!hasOffers) { // the shelves take their place
        const float top = Panel()->OfferRoot->Holder().Rect()->OffsetMax().y;
        RectTransform& shelves = *Panel()->ScrollRect->Holder().Rect();
        return shelves.SetOffsetMax({shelves.OffsetMax().x, top});
    }
    Panel()->OfferRoot->RecomputePages();
    _subscriptions += _shopService->OfferRenewed().Subscribe(
        [this](const ShopOffersData& offer) { SetupOfferView(offer); });
}

void ShopPanelPresenter::AddOffer(const ShopOffersData& offer) {
    const Rewards::SharedReward reward = _shopBalanceService->GetShopOfferReward(offer);
    ShopOfferView& view = _shopFactory->SpawnShopOfferView(*Panel()->OfferRootContent);
    _offerViews[offer.ID] = &view;
    view.Initialize(Sprites::Get(_shopDataService->PictureOf(offer.IconPath)),
                    _shopDataService->PriceOf(offer.ProductId));
    view.OnBuy([this, offer] { BuyOffer(offer); });
    SetupOfferView(offer);
    if (const auto* bundle = dynamic_cast<const Rewards::BundleReward*>(reward.get()))
        for (const Rewards::SharedReward& each : bundle->Rewards)
            _shopFactory->SpawnOfferReward(view.RewardsRoot(), each);
    else
        _shopFactory->SpawnOfferReward(view.RewardsRoot(), reward);
    _shopFactory->SpawnCircleForOffer(*Panel()->CircleOfferRoot);
}

void ShopPanelPresenter::SetupOfferView(const ShopOffersData& offer) {
    const auto view = _offerViews.find(offer.ID);
    if (view == _offerViews.end() || !view->second)
        return;
    if (const auto period = _shopService->GetDateTimeCounter(offer))
        view->second->Follow(*period);
    view->second->ShowAvailable(_shopService->GetAvailableText(offer), _shopService->CanBuy(offer));
}

Task<> ShopPanelPresenter::BuyOffer(ShopOffersData offer) {
    const auto view = _offerViews[offer.ID];
    if (!view) // the shop is closing
        co_return;
    co_await _saleService->Sell(
        {.ProductId = offer.ProductId,
         .Rewards = {_shopBalanceService->GetShopOfferReward(offer)},
         .Reason = MetaDataCreator::Create("Offer buy", offer.ProductId),
         .Record = [shop = &*_shopService,
                    offer](const std::string& purchaseId) { return shop->ConfirmBuy(offer, purchaseId); },
         .ShowSold =
             [self = Share(this), offer] {
                 self->SetupOfferView(offer);
                 return Task<>();
             },
         .Panel = Panel(),
         .Button = view->BuyButton()});
    SetupOfferView(offer); // the button was given back
}

void ShopPanelPresenter::AddSection(const std::string& title, std::span<const ShopSectionsData> products) {
    SceneObject& shelves = Panel()->InAppRoot->Holder();
    _shopFactory->SpawnCategoryView(shelves, title);
    while (!products.empty()) {
        const auto inLine = products.first(std::min(cardsInLine, products.size()));
        SceneObject& line = _shopFactory->SpawnProductLine(shelves);
        for (const ShopSectionsData& product : inLine)
            AddCard(line, product);
        products = products.subspan(inLine.size());
    }
}

void ShopPanelPresenter::AddCard(SceneObject& line, const ShopSectionsData& product) {
    const auto reward = _shopBalanceService->GetShopSectionProduct(product);
    const Ref<ShopProductCardView> card = _shopFactory->SpawnProductCardView(line, reward);
    if (!card)
        return;
    card->Initialize({.Icon = Sprites::Get(_shopDataService->PictureOf(product.IconPath)),
                      .Count = TextToLettersConverter::FormatValue(reward->Value()),
                      .Price = _shopDataService->PriceOf(product.ProductId),
                      .IsPopular = product.Popular,
                      .IsBestOffer = product.BestOffer,
                      .AdditionalText = product.AdditionalText});
    _subscriptions += card->Button()->Clicked.Subscribe(
        [this, product, button = card->Button()] { BuyCard(product, button); });
}

void ShopPanelPresenter::BuyCard(const ShopSectionsData& product, const Ref<Button>& button) {
    _saleService->Sell({.ProductId = product.ProductId,
                        .Rewards = {_shopBalanceService->GetShopSectionProduct(product)},
                        .Reason = MetaDataCreator::Create("Shop buy", product.ProductId),
                        .Panel = Panel(),
                        .Button = button});
}

Task<> ShopPanelPresenter::SetupScrollPositionNormalizeValue(float value, Task<> visit) {
    co_await Until([this, &visit] { return visit.IsFinished() || (_isInitialized && Panel()); });
    if (visit.IsFinished())
        co_return;
    if (const auto& shelves = Panel()->ScrollRect)
        shelves->SetNormalizedPosition({shelves->NormalizedPosition().x, value});
}

}
