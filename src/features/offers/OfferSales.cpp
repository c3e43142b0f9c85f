#include "features/offers/OfferSales.hpp"

#include "balance/BundleRewardsContainer.hpp"
#include "balance/IGlobalBalanceService.hpp"
#include "engine/tasks/FrameLoop.hpp"
#include "features/shop/IBundleRewardsService.hpp"
#include "rewards/model/IBiomeMultiplierService.hpp"
#include "rewards/views/RewardViewMonoComponent.hpp"

#include <algorithm>
#include <fmt/format.h>

namespace Features::Offers {

using namespace engine;

Rewards::SharedReward OfferSales::BundleOf(Scope& scope, const char* table,
                                           const std::vector<std::string>& bundleIds) {
    const auto& bundles =
        Balance::TableOf<Balance::BundleRewardsContainer>(scope.Get<Balance::IGlobalBalanceService>(), table);
    auto all = std::make_shared<Rewards::BundleReward>();
    for (const std::string& id : bundleIds)
        std::ranges::move(scope.Get<Shop::IBundleRewardsService>().CreateReward(id, bundles)->Rewards,
                          std::back_inserter(all->Rewards));
    scope.Get<Rewards::IBiomeMultiplierService>().MultiplyShopRewards(*all);
    return all;
}

Foundation::MetaData OfferSales::ReasonOf(const std::string& detail, const std::string& freeStep) const {
    auto reason = Foundation::MetaDataCreator::Create(_names.Source, detail);
    if (!freeStep.empty())
        reason.CallId = reason.Source + " " + GenerateId(_run->ContentData()) + " " + freeStep;
    return reason;
}

std::string OfferSales::GiftId(const std::string& purchaseId, std::size_t giftsLeft) {
    return fmt::format("{} with {} gifts left", purchaseId, giftsLeft);
}

void OfferSales::GiveGifts(Rewards::IGiveoutRewardsService& giveout, const std::string& purchaseId,
                           const Rewards::RewardsList& gifts) {
    std::size_t left = gifts.size();
    for (const Rewards::SharedReward& gift : gifts) {
        auto reason = Foundation::MetaDataCreator::Create("Restored rewards", "");
        reason.CallId = GiftId(purchaseId, left--);
        giveout.AddReward(gift, reason);
    }
}

Task<bool> OfferSales::Sell(Shop::Sale sale) {
    if (!sale.Gifts.empty())
        sale.Record = [record = sale.Record, gifts = sale.Gifts, run = _run->ContentAliveToken(),
                       giveout = &*_giveoutRewardsService](const std::string& purchaseId) {
            if (!run.IsCancelled())
                return record(purchaseId);
            GiveGifts(*giveout, purchaseId, gifts);
            return Task<>();
        };
    return _saleService->Sell(std::move(sale));
}

void OfferSales::ShowRewards(SceneObject& root, const std::string& bundleId, RewardsOrder order) const {
    const Rewards::SharedReward bundle = RewardOf(bundleId);
    for (const auto& reward : dynamic_cast<const Rewards::BundleReward&>(*bundle).Rewards) {
        const auto view = _rewardsViewFactory->Spawn(reward, root, _names.RewardView);
        if (view && order == RewardsOrder::Reversed)
            view->Holder().SetSiblingIndex(0);
    }
}

// The table waits for an open window, and the end of the run for the table.
void OfferSales::ShowTime(OfferPanel& panel) {
    panel.TimeLeft->Initialize(*_dateTimeCounter);
    _end = _dateTimeCounter->OnTimerCompleted.Subscribe(
        [this, name = panel.PanelName()] { _panelService->HidePanelWithAnimation(name); });
}

void OfferSales::ShowPrice(Shop::ShopProductButtonView& button, const std::string& productId) const {
    button.SetPrice(_shopDataService->PriceOf(productId));
}

Task<> OfferSales::EndRun() {
    const Ref<GlobalEvents::GameContentEntity> run = *_run;
    co_await Seconds(1);
    if (run)
        co_await run->Deactivate();
}

}
