#pragma once

#include "boot/IGameModesService.hpp"
#include "engine/scopes/Inject.hpp"
#include "features/shop/IInAppRestoreService.hpp"
#include "features/shop/IShopDataService.hpp"
#include "features/shop/purchases/PromisedGoods.hpp"

namespace Features::Shop {

// A purchase that the store still lists, and what it brings.
struct RestoredPurchase {
    Publisher::StorePurchase Purchase;
    Rewards::RewardsList Rewards;
    // Counts it where it was sold; none where nothing is counted.
    std::function<engine::Task<>()> Record;
};

class InAppRestoreService final : public engine::Object, public IInAppRestoreService {
public:
    // At the table the player is given what he has paid for.
    void Initialize(engine::CancellationToken token) override;

private:
    engine::Task<> GiveAtTable(std::vector<RestoredPurchase> purchases, engine::CancellationToken token);
    // None for what the player has, and for what nobody sells any more.
    std::optional<RestoredPurchase> Restore(const Publisher::StorePurchase& purchase) const;
    // What the tables say now. None, with a line in the log, for what isn't sold any more.
    Rewards::SharedReward RewardOf(const ShopProductsData& product) const;

    engine::Inject<Publisher::IPurchaseStore> _store;
    engine::Inject<PromisedGoods> _promisedGoods;
    engine::Inject<IShopDataService> _shopDataService;
    engine::Inject<Boot::IGameModesService> _gameModesService;
    engine::Inject<engine::Scope> _container;
};

void InstallRestore(engine::Scope& scope);

}
