#include "features/shop/ShopOffersObserver.hpp"

#include <algorithm>

namespace Features::Shop {

using namespace engine;

void ShopOffersObserver::Add(const ShopOfferSaveData& period) {
    const auto& rows = _shopDataService->GetOffers();
    const auto offer = std::ranges::find(rows, period.ProductId, &ShopOffersData::ID);
    if (offer == rows.end())
        return;
    ObservedOffer& observed = _offers[offer->ID];
    observed.Counter =
        Make<Foundation::DateTimeCounter>(period.StartDateTime, period.EndDateTime, _lifetime);
    observed.Completed =
        observed.Counter->OnTimerCompleted.Subscribe([this, row = *offer] { Complete(row); });
}

Share<Foundation::DateTimeCounter> ShopOffersObserver::CounterOf(const std::string& offerId) const {
    const auto offer = _offers.find(offerId);
    return offer == _offers.end() ? nullptr : offer->second.Counter;
}

void ShopOffersObserver::Complete(ShopOffersData offer) {
    _offers.erase(offer.ID);
    OfferDone.Raise(std::move(offer));
}

}
