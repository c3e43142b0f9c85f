#pragma once

#include "balance/IGlobalBalanceService.hpp"
#include "boot/IGameModesService.hpp"
#include "engine/scopes/Inject.hpp"
#include "features/globalevents/IGlobalEventsGameContentService.hpp"
#include "features/kingdom/IBiomeService.hpp"
#include "features/offers/tables/OfferTables.hpp"
#include "features/shop/IBundleRewardsService.hpp"
#include "features/shop/IInAppRestoreService.hpp"
#include "features/shop/IShopBalanceService.hpp"
#include "features/shop/IShopDataService.hpp"
#include "publisher/IOnlineServices.hpp"
#include "rewards/model/IBiomeMultiplierService.hpp"
#include "rewards/model/RewardTypeExtensions.hpp"

namespace Features::Offers {

// A purchase that the store still lists, and what it brings.
struct RestoredPurchase {
    std::string PurchaseId;
    Rewards::SharedReward Reward;
};

class InAppRestoreService final : public engine::Object, public Shop::IInAppRestoreService {
public:
    // At the table the player is given what he has paid for.
    void Initialize(engine::CancellationToken token) override;

private:
    engine::Task<> GiveAtTable(std::vector<RestoredPurchase> purchases, engine::CancellationToken token);
    // None, with a line in the log, for what isn't sold any more.
    Rewards::SharedReward RewardOf(const std::string& productId) const;
    Rewards::SharedReward RewardOf(const Shop::ShopProductsData& product) const;
    Rewards::SharedReward MiniShopReward(const char* table, const std::string& productId) const;
    template <class Reward>
    Rewards::SharedReward KingdomReward(const char* table) const;
    Rewards::SharedReward PackReward(const std::string& productId) const;
    Rewards::SharedReward StepReward(const char* table, const char* bundles,
                                     const std::string& productId) const;
    Rewards::SharedReward PickedReward(const std::string& productId) const;
    Rewards::SharedReward OnePlusTwoReward(const std::string& productId) const;
    bool IsCounted(const OfferOnePlusTwoDefinitionData& offer) const;
    Rewards::SharedReward SectionReward(const std::string& productId) const;
    Rewards::SharedReward TopOfferReward(const std::string& productId) const;
    // All of them as one, grown with the kingdom.
    Rewards::SharedReward Bundle(const char* table, const std::vector<std::string>& bundleIds) const;

    engine::Inject<Publisher::IPurchaseStore> _store;
    engine::Inject<Balance::IGlobalBalanceService> _globalBalanceService;
    engine::Inject<Shop::IBundleRewardsService> _bundleRewardsService;
    engine::Inject<Shop::IShopDataService> _shopDataService;
    engine::Inject<Shop::IShopBalanceService> _shopBalanceService;
    engine::Inject<Kingdom::IBiomeService> _biomeService;
    engine::Inject<Rewards::IBiomeMultiplierService> _biomeMultiplierService;
    engine::Inject<Rewards::RewardTypeExtensions> _rewardTypeExtensions;
    engine::Inject<GlobalEvents::IGlobalEventsGameContentService> _globalEventsGameContentService;
    engine::Inject<Boot::IGameModesService> _gameModesService;
    engine::Inject<engine::Scope> _container;
};

void InstallRestore(engine::Scope& scope);

}
