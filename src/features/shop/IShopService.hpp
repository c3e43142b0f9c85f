#pragma once

#include "engine/base/Event.hpp"
#include "engine/base/Ref.hpp"
#include "engine/tasks/Cancellation.hpp"
#include "engine/tasks/Task.hpp"
#include "features/shop/ShopOffersData.hpp"

#include <string>

namespace Foundation {
class DateTimeCounter;
}

namespace Features::Shop {

// Runs the main shop and the periods of its offers.
class IShopService {
public:
    virtual ~IShopService() = default;
    virtual engine::Task<> Initialize(engine::CancellationToken token) = 0;
    virtual engine::Task<> Warmup(engine::CancellationToken token) = 0;
    virtual std::string GetAvailableText(const ShopOffersData& offer) const = 0;
    // None for an offer without a period.
    virtual engine::Share<Foundation::DateTimeCounter>
    GetDateTimeCounter(const ShopOffersData& offer) const = 0;
    virtual engine::Task<> ConfirmBuy(ShopOffersData offer, const std::string& purchaseId) = 0;
    virtual bool CanBuy(const ShopOffersData& offer) const = 0;
    // A new period of this offer has begun.
    virtual engine::Event<ShopOffersData>& OfferRenewed() = 0;
};

}
