#include "features/shop/ShopService.hpp"

#include "foundation/values/CurrentTime.hpp"

#include <algorithm>
#include <fmt/format.h>

namespace Features::Shop {

using namespace engine;

Task<> ShopService::Warmup(CancellationToken) {
    _shopBalanceService->LoadGoogleSheets();
    return {};
}

Task<> ShopService::Initialize(CancellationToken) {
    const DateTime now = Foundation::CurrentTime::Now();
    if (!_periods)
        _periods.emplace();
    const auto isOver = [now](const ShopOfferSaveData& period) {
        return period.EndDateTime <= now || period.StartDateTime > now; // by a clock that was wrong
    };
    const auto& offers = _shopDataService->GetOffers();
    std::erase_if(*_periods, [&](const ShopOfferSaveData& period) {
        return isOver(period) && !std::ranges::count(offers, period.ProductId, &ShopOffersData::ID);
    });
    for (const ShopOffersData& offer : offers) {
        const auto period = std::ranges::find(*_periods, offer.ID, &ShopOfferSaveData::ProductId);
        if (period == _periods->end() || isOver(*period))
            Begin(offer);
    }
    _offers = _scope->Create<ShopOffersObserver>();
    _subscriptions += _offers->OfferDone.Subscribe([this](const ShopOffersData& offer) { Renew(offer); });
    for (const ShopOfferSaveData& period : *_periods)
        _offers->Add(period);
    co_await _shopSaveLoadService->Save();
}

ShopOfferSaveData& ShopService::Begin(const ShopOffersData& offer) {
    const DateTime now = Foundation::CurrentTime::Now();
    const auto last = std::ranges::find(*_periods, offer.ID, &ShopOfferSaveData::ProductId);
    ShopOfferSaveData& period = last == _periods->end() ? _periods->emplace_back() : *last;
    period.ProductId = offer.ID;
    period.PurchaseAmount = 0;
    period.StartDateTime = now;
    period.EndDateTime = now + std::chrono::minutes(offer.Duration);
    return period;
}

// The new period is stored with the next purchase or start.
void ShopService::Renew(const ShopOffersData& offer) {
    _offers->Add(Begin(offer));
    _offerRenewed.Raise(offer);
}

int ShopService::PurchasesOf(const ShopOffersData& offer) const {
    const auto period = std::ranges::find(*_periods, offer.ID, &ShopOfferSaveData::ProductId);
    return period == _periods->end() ? 0 : period->PurchaseAmount;
}

std::string ShopService::GetAvailableText(const ShopOffersData& offer) const {
    return fmt::format("{0}/{1} Available", std::max(offer.Amount - PurchasesOf(offer), 0), offer.Amount);
}

Task<> ShopService::ConfirmBuy(ShopOffersData offer, const std::string& purchaseId) {
    // Its period may have ended while the player paid.
    const auto found = std::ranges::find(*_periods, offer.ID, &ShopOfferSaveData::ProductId);
    ShopOfferSaveData& period = found == _periods->end() ? Begin(offer) : *found;
    if (!period.LastPurchase.Remember(purchaseId) ||
        _promisedGoods->WasAskedBefore(period.StartDateTime, offer.ProductId))
        return {};
    ++period.PurchaseAmount;
    return _shopSaveLoadService->Save();
}

}
