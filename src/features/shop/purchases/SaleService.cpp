#include "features/shop/purchases/SaleService.hpp"

#include "engine/base/AtEnd.hpp"
#include "engine/tasks/Together.hpp"
#include "foundation/tasks/EndsWithin.hpp"
#include "foundation/tasks/Tolerate.hpp"
#include "logging/Log.hpp"
#include "rewards/reveal/RewardsPanelPresenter.hpp"
#include "ui/panels/PanelExtensions.hpp"

#include <ranges>

namespace Features::Shop {

using namespace engine;
using Foundation::MetaData;
using Publisher::StorePurchase;
using Rewards::RewardsList;

namespace {

// The player has paid: nothing that goes wrong on the way keeps the rest from him.
Task<> TryTo(std::string what, std::function<Task<>()> step) {
    if (step)
        co_await Foundation::Tolerate<Log::Shop>("A purchase could not " + what + ":", step, {});
}

// Seconds for which a store that doesn't answer keeps the player in its window.
constexpr double patience = 30;

void SetInput(const Sale& sale, bool isOn) {
    if (sale.Panel)
        Ui::PanelExtensions::SetCloseButtons(*sale.Panel, isOn);
    if (sale.Button)
        sale.Button->SetInteractable(isOn);
}

}

Task<bool> SaleService::Sell(Sale sale) {
    if (IsSelling() || _asked.contains(sale.ProductId))
        co_return false;
    SetInput(sale, false);
    const auto giveInputBack = [sale] { SetInput(sale, true); };
    std::shared_ptr<void> turn = std::make_shared<AtEnd<decltype(giveInputBack)>>(giveInputBack);
    _turn = turn;
    const bool isFree = sale.ProductId.empty();
    if (!isFree) {
        co_await _promisedGoods->Promise(sale.ProductId, sale.Rewards, sale.Gifts); // an outage is waited out
        _goods->Set(sale.Rewards);
        const Task<bool> isPaid = Ask(sale.ProductId);
        if (!co_await Foundation::EndsWithin(patience, AsTask(isPaid)))
            turn = nullptr; // he may do something else meanwhile
        if (!co_await isPaid)
            co_return false;
    }
    const std::string purchaseId = isFree ? "" : PurchaseOf(sale.ProductId);
    co_await HandOver({purchaseId, sale.ProductId}, sale.Rewards, sale.Reason,
                      [record = sale.Record, purchaseId] { return record ? record(purchaseId) : Task<>(); });
    co_await TryTo("be shown", sale.ShowSold);
    RewardsWindow().Next.AreKnown = true;
    co_await TryTo("show its rewards", [this] { return ShowRewards(); });
    co_return true;
}

Task<bool> SaleService::Ask(std::string productId) {
    _asked.insert(productId);
    const AtEnd answered([this, productId] { _asked.erase(productId); });
    co_return co_await _inAppService->BuyProduct(productId);
}

Task<> SaleService::HandOver(StorePurchase purchase, RewardsList rewards, MetaData reason,
                             std::function<Task<>()> record) {
    if (!purchase.Id.empty())
        reason.CallId = purchase.Id;
    _giveoutRewardsService->AddReward(rewards, reason);
    co_await TryTo("be counted", std::move(record));
    if (purchase.Id.empty())
        co_return;
    co_await TryTo("bring luck", [this, purchase] { return AddLuck(purchase); });
    co_await TryTo("be finished in the store", [this, purchase] { return Finish(purchase); });
}

Task<> SaleService::AddLuck(StorePurchase purchase) {
    return _luckyService->HandleInAppLucky(purchase.ProductId, "luck of " + purchase.Id);
}

Task<> SaleService::WaitForSale() {
    return AsTask(Until([this] { return !IsSelling(); }));
}

Task<> SaleService::Finish(StorePurchase purchase) {
    co_await _giveoutSaveLoadService->Save(); // what is in the saved queue comes to the player by itself
    _promisedGoods->Keep(purchase);
    _store->Finish(purchase.Id);
}

Rewards::RewardsPanelPresenter& SaleService::RewardsWindow() {
    return _panelService->GetPanelPresenter<Rewards::RewardsPanelPresenter>(Global::PanelName::RewardsPanel);
}

Task<> SaleService::ShowRewards() {
    RewardsWindow().SetupGiveout(Rewards::SpawnType::Default, Rewards::GiftType::None,
                                 Rewards::RewardsPanelCurrencyViewType::DontShow);
    return _giveoutRewardsService->PlayRewardsGiveout();
}

std::string SaleService::PurchaseOf(const std::string& productId) const {
    const auto open = _store->OpenPurchases();
    for (const auto& purchase : open | std::views::reverse)
        if (purchase.ProductId == productId)
            return purchase.Id;
    return {};
}

}
