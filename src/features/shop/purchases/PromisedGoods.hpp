#pragma once

#include "engine/scopes/Inject.hpp"
#include "features/shop/IShopDataService.hpp"
#include "features/shop/LastPurchase.hpp"
#include "foundation/values/Moment.hpp"
#include "publisher/IOnlineServices.hpp"
#include "rewards/model/RewardBase.hpp"
#include "savesystem/SaveLoadServiceBase.hpp"

namespace Features::Shop {

// What a product was to bring when the player was last asked to pay for it.
struct ProductPromise {
    std::string ProductId;
    ProductPlacement Placement{}; // where it was sold
    Rewards::RewardsList Rewards; // none once he has them
    Rewards::RewardsList Gifts;   // see Sale
    Shop::LastPurchase LastPurchase;
    Foundation::Moment Asked;
};
BOOST_DESCRIBE_STRUCT(ProductPromise, (), (ProductId, Placement, Rewards, Gifts, LastPurchase, Asked))

struct PurchasesSaveData {
    std::vector<ProductPromise> Promises;
};
BOOST_DESCRIBE_STRUCT(PurchasesSaveData, (), (Promises))

class PurchasesSaveLoadService final : public SaveSystem::SaveLoadServiceBase<PurchasesSaveData> {
public:
    // The player waits for it, and it counts for nothing until the store has been asked.
    PurchasesSaveLoadService() : SaveLoadServiceBase("Shop", "Purchases", Foundation::Turn::Next) {}
};

// Keeps what the player pays for: whoever is cut off meanwhile gets just that, whatever the tables say later.
class PromisedGoods final : public engine::Object,
                            public SaveSystem::ISaveReader<PurchasesSaveData>,
                            public SaveSystem::ISaveWriter<PurchasesSaveData> {
public:
    // Before the store is asked. Ends when the promise is stored.
    engine::Task<> Promise(const std::string& productId, Rewards::RewardsList rewards,
                           Rewards::RewardsList gifts);
    // The player has them. The gifts are still with their seller.
    void Keep(const Publisher::StorePurchase& purchase);
    // None for what was bought elsewhere, or in an earlier version.
    const ProductPromise* Find(const std::string& productId) const;
    // A purchase counts only in the run or period in which the player was asked, not in one that has begun
    // since.
    bool WasAskedBefore(engine::DateTime start, const std::string& productId) const;

    void ReadSave(const PurchasesSaveData* data) override { _data = data ? *data : PurchasesSaveData(); }
    void WriteSave(PurchasesSaveData& saveData) override { saveData = _data; }

private:
    ProductPromise& Of(const std::string& productId);

    PurchasesSaveData _data;
    engine::Inject<PurchasesSaveLoadService> _saveLoadService;
    engine::Inject<IShopDataService> _shopDataService;
};

}
