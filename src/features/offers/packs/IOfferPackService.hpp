#pragma once

#include "engine/tasks/Task.hpp"
#include "features/offers/tables/OfferTables.hpp"

namespace Features::Offers {

// Knows what a pack sells, and how often the player has bought it in this run.
class IOfferPackService {
public:
    virtual ~IOfferPackService() = default;
    virtual const OfferPackProductsData& Product() const = 0;
    virtual int GetPurchaseCount() const = 0;
    virtual int GetAvailableMaxCount() const = 0;
    virtual engine::Task<> ConfirmBuy(const std::string& purchaseId) = 0;

    bool IsClaimed() const { return GetPurchaseCount() >= GetAvailableMaxCount(); }
    bool NeedToShowAvailable() const { return GetAvailableMaxCount() > 1; }
};

}
