#pragma once

#include "engine/scopes/Inject.hpp"
#include "features/shop/IShopDataService.hpp"
#include "features/shop/ShopSaveLoadService.hpp"
#include "foundation/values/DateTimeCounter.hpp"

#include <map>

namespace Features::Shop {

// Counts down the periods of the top offers.
class ShopOffersObserver final : public engine::Object {
public:
    ~ShopOffersObserver() override { _lifetime.Cancel(); }

    engine::Event<ShopOffersData> OfferDone;

    // Passes over an offer that the table doesn't have any more.
    void Add(const ShopOfferSaveData& period);
    // None for an offer without a period.
    engine::Share<Foundation::DateTimeCounter> CounterOf(const std::string& offerId) const;

private:
    struct ObservedOffer {
        engine::Share<Foundation::DateTimeCounter> Counter;
        engine::Subscription Completed;
    };
    void Complete(ShopOffersData offer);

    engine::CancellationSource _lifetime;
    std::map<std::string, ObservedOffer> _offers;
    engine::Inject<IShopDataService> _shopDataService;
};

}
