#include "features/shop/minishops/MiniShopPanelPresenter.hpp"

#include "balance/BalanceTables.hpp"
#include "engine/drawing/Sprites.hpp"
#include "features/globalevents/IGlobalEventsGameContentService.hpp"
#include "features/shop/purchases/ProductSellers.hpp"
#include "features/shop/purchases/PromisedGoods.hpp"
#include "foundation/text/TextToLettersConverter.hpp"
#include "logging/Log.hpp"
#include "ui/components/TextMonoComponent.hpp"
#include "ui/hud/DateTimeCounterViewTextMonoComponent.hpp"
#include "ui/panels/PanelPresenterTypes.hpp"

namespace Features::Shop {

using namespace engine;
using Rewards::SharedReward;

namespace {

std::string CountOf(const SharedReward& reward) {
    return dynamic_cast<const Rewards::MoneyReward*>(reward.get())
               ? Foundation::TextToLettersConverter::FormatValue(reward->Value())
               : std::to_string(reward->Value());
}

}

Task<> MiniShopPanelPresenter::Initialize() {
    Panel()->ResolveMonoComponent<Ui::DateTimeCounterViewTextMonoComponent>()->Initialize(*_dateTimeCounter);
    for (const MiniShopData& product : _miniShopService->Products())
        AddCard(product);
    Panel()->ProductsRoot->Play();
    return {};
}

void MiniShopPanelPresenter::AddCard(const MiniShopData& product) {
    const SharedReward reward = _shopBalanceService->GetMiniShopProduct(product);
    if (!reward)
        return Log::Shop::Error("{} brings nothing, it isn't sold", product.ProductId);
    auto& view = Panel()->ProductTemplate.Instantiate<ShopProductCardView>(Panel()->ProductsRoot->Holder());
    view.Initialize({.Icon = Sprites::Get(_shopDataService->PictureOf(product.IconPath)),
                     .Count = CountOf(reward),
                     .Price = _shopDataService->PriceOf(product.ProductId),
                     .IsPopular = product.Popular,
                     .IsBestOffer = product.BestOffer});
    const Ref<ShopProductCardView> card = view;
    ShowAvailable(product, card);
    _subscriptions += view.Button()->Clicked.Subscribe([this, product, card] { Buy(product, card); });
}

void MiniShopPanelPresenter::ShowAvailable(const MiniShopData& product,
                                           const Ref<ShopProductCardView>& card) const {
    if (!card)
        return;
    const int left = std::max(product.Amount - _miniShopService->GetPurchaseCount(product.ProductId), 0);
    card->Get<Ui::TextMonoComponent>()->SetText(fmt::format("{0}/{1} available", left, product.Amount));
    card->Button()->SetInteractable(left > 0 && !_shopDataService->PriceOf(product.ProductId).empty());
}

Task<> MiniShopPanelPresenter::Buy(MiniShopData product, Ref<ShopProductCardView> card) {
    const auto self = Share(this);
    co_await _saleService->Sell({.ProductId = product.ProductId,
                                 .Rewards = {_shopBalanceService->GetMiniShopProduct(product)},
                                 .Reason = Foundation::MetaDataCreator::Create("MiniShop", product.ProductId),
                                 .Record =
                                     [self, id = product.ProductId](const std::string& purchaseId) {
                                         return self->_miniShopService->ConfirmBuy(id, purchaseId);
                                     },
                                 .Panel = Panel(),
                                 .Button = card->Button()});
    ShowAvailable(product, card);
}

namespace {

// In the run that sold it, if that is still on.
Task<> RecordInRun(Scope& project, const std::string& productId, const std::string& purchaseId) {
    const auto& promised = project.Get<PromisedGoods>();
    for (const auto& entity : project.Get<GlobalEvents::IGlobalEventsGameContentService>().LiveEntities()) {
        const auto* run = dynamic_cast<const GlobalEvents::GameContentEntity*>(entity.Get());
        auto* shop = run ? run->Container().Find<MiniShopService>() : nullptr;
        if (shop && std::ranges::count(shop->Products(), productId, &MiniShopData::ProductId))
            return promised.WasAskedBefore(run->ContentData().StartDate, productId)
                       ? Task<>()
                       : shop->ConfirmBuy(productId, purchaseId);
    }
    return {};
}

}

void AddMiniShop(Global::PanelName panelName, const char* table, ProductPlacement placement) {
    Ui::PanelPresenterTypes::Add<MiniShopPanelPresenter>(panelName);
    Balance::BalanceTables::Add<MiniShopContainer>(table);
    const auto rewardOf = [table](Scope& project, const std::string& productId) -> SharedReward {
        const auto* row =
            Balance::TableOf<MiniShopContainer>(project.Get<Balance::IGlobalBalanceService>(), table)
                .GetByProductId(productId);
        return row ? project.Get<IShopBalanceService>().GetMiniShopProduct(*row) : nullptr;
    };
    ProductSellers::Add(placement, rewardOf, &RecordInRun);
}

}
