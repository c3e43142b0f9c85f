#pragma once

#include "features/shop/ShopOffersData.hpp"
#include "features/shop/ShopSectionsData.hpp"
#include "rewards/model/RewardBase.hpp"

namespace Features::Shop {

struct MiniShopData;

// Works out what the shops' products bring in the player's kingdom. The rewards are new at every call.
class IShopBalanceService {
public:
    virtual ~IShopBalanceService() = default;
    virtual void LoadGoogleSheets() = 0;
    virtual Rewards::SharedReward GetShopOfferReward(const ShopOffersData& offer) = 0;
    virtual Rewards::SharedReward GetShopSectionProduct(const ShopSectionsData& product) = 0;
    // An event's currency, also while no event takes it. None for a row that describes nothing.
    virtual Rewards::SharedReward GetMiniShopProduct(const MiniShopData& product) = 0;
};

}
