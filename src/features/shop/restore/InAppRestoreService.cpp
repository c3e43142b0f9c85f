#include "features/shop/restore/InAppRestoreService.hpp"

#include "boot/start/StartPlan.hpp"
#include "features/blackjack/IBlackJackCustomRewardsScenarioService.hpp"
#include "features/shop/purchases/ProductSellers.hpp"
#include "features/shop/restore/BlackJackRestoredScenario.hpp"
#include "logging/Log.hpp"

namespace Features::Shop {

using namespace engine;
using Rewards::SharedReward;

void InstallRestore(Scope& scope) {
    scope.Bind<InAppRestoreService, IInAppRestoreService>();
    scope.Get<Boot::StartPlan>().At(Boot::StartMoment::TableScenarios, &IInAppRestoreService::Initialize);
}

void InAppRestoreService::Initialize(CancellationToken token) {
    std::vector<RestoredPurchase> purchases;
    for (const auto& purchase : _store->OpenPurchases())
        if (auto restored = Restore(purchase))
            purchases.push_back(std::move(*restored));
    if (!purchases.empty())
        GiveAtTable(std::move(purchases), std::move(token));
}

Task<> InAppRestoreService::GiveAtTable(std::vector<RestoredPurchase> purchases, CancellationToken token) {
    auto& queue = *co_await _gameModesService->WaitForTableScenarios(std::move(token));
    queue.Keep(GlobalEvents::ContentType::Restore,
               _container->Create<BlackJackRestoredScenario>(std::move(purchases)));
}

std::optional<RestoredPurchase> InAppRestoreService::Restore(const Publisher::StorePurchase& purchase) const {
    const ProductPromise* promise = _promisedGoods->Find(purchase.ProductId);
    if (promise && promise->LastPurchase.Id == purchase.Id) {
        _store->Finish(purchase.Id); // it hasn't heard that the player has his goods
        return std::nullopt;
    }
    const ShopProductsData* product = _shopDataService->GetProduct(purchase.ProductId);
    RestoredPurchase restored{purchase, promise ? promise->Rewards : Rewards::RewardsList(), {}};
    if (restored.Rewards.empty() && product)
        if (SharedReward reward = RewardOf(*product))
            restored.Rewards.push_back(std::move(reward));
    if (restored.Rewards.empty())
        return std::nullopt;
    const auto* seller = ProductSellers::Find(promise ? promise->Placement : product->Placement);
    if (seller && seller->Record)
        restored.Record = [project = &*_container, seller, purchase] {
            return seller->Record(*project, purchase.ProductId, purchase.Id);
        };
    return restored;
}

SharedReward InAppRestoreService::RewardOf(const ShopProductsData& product) const {
    const auto* seller = ProductSellers::Find(product.Placement);
    if (!seller) {
        Log::Shop::Error("Cant restore inapp for {0}, undefined placement {1}", ToJsonText(product),
                         NameOf(product.Placement));
        return nullptr;
    }
    try {
        if (SharedReward reward = seller->Reward(*_container, product.ID))
            return reward;
        Log::Shop::Error("Nobody sells {} any more, its purchase waits", product.ID);
    } catch (const std::exception& error) {
        Log::Shop::Error("The purchase of {} waits: {}", product.ID, error.what());
    }
    return nullptr;
}

}
