#include "features/shop/purchases/SaleService.hpp"

#include "engine/base/AtEnd.hpp"
#include "engine/tasks/FrameLoop.hpp"
#include "logging/Log.hpp"
#include "rewards/reveal/RewardsPanelPresenter.hpp"
#include "ui/panels/PanelExtensions.hpp"

#include <ranges>

namespace Features::Shop {

using namespace engine;

namespace {

// The player has paid: nothing that goes wrong on the way keeps the rest from him.
Task<> TryTo(std::string what, const std::function<Task<>()>& step) {
    if (!step)
        co_return;
    try {
        co_await step();
    } catch (const Cancelled&) { // the panel has gone
    } catch (const std::exception& error) {
        Log::Shop::Error("A purchase could not {}: {}", what, error.what());
    }
}

void SetInput(const Sale& sale, bool isOn) {
    if (sale.Panel)
        Ui::PanelExtensions::SetCloseButtons(*sale.Panel, isOn);
    if (sale.Button)
        sale.Button->SetInteractable(isOn);
}

}

Task<bool> SaleService::Sell(Sale sale) {
    if (_isSelling)
        co_return false;
    _isSelling = true;
    SetInput(sale, false);
    const AtEnd finished([this, sale] {
        _isSelling = false;
        SetInput(sale, true);
    });
    if (!co_await _inAppService->BuyProduct(sale.ProductId))
        co_return false;
    co_await HandOver(sale);
    co_return true;
}

Task<> SaleService::WaitForSale() {
    return Until([this] { return !_isSelling; });
}

Task<> SaleService::HandOver(Sale sale) {
    const std::string purchase = PurchaseOf(sale.ProductId);
    sale.Reason.CallId = purchase;
    _giveoutRewardsService->AddReward(sale.Rewards(), sale.Reason);
    co_await TryTo("be counted", sale.Record);
    co_await TryTo("be shown", sale.ShowSold);
    _panelService->GetPanelPresenter<Rewards::RewardsPanelPresenter>(Global::PanelName::RewardsPanel)
        .SetupGiveout(Rewards::SpawnType::Default, Rewards::GiftType::None,
                      Rewards::RewardsPanelCurrencyViewType::DontShow);
    co_await _giveoutRewardsService->PlayRewardsGiveout();
    _store->Finish(purchase);
}

std::string SaleService::PurchaseOf(const std::string& productId) const {
    const auto open = _store->OpenPurchases();
    for (const auto& purchase : open | std::views::reverse)
        if (purchase.ProductId == productId)
            return purchase.Id;
    return {};
}

}
