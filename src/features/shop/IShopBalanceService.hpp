#pragma once

#include "features/shop/ShopOffersData.hpp"
#include "features/shop/ShopSectionsData.hpp"
#include "rewards/model/RewardBase.hpp"

namespace Features::Shop {

// Works out what the main shop's products bring in the player's kingdom. The rewards are new at every call.
class IShopBalanceService {
public:
    virtual ~IShopBalanceService() = default;
    virtual void LoadGoogleSheets() = 0;
    virtual Rewards::SharedReward GetShopOfferReward(const ShopOffersData& offer) = 0;
    virtual Rewards::SharedReward GetShopSectionProduct(const ShopSectionsData& product) = 0;
};

}
