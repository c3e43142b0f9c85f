#include "boot/flow/WarmupShopState.hpp"

#include "features/shop/IShopDataService.hpp"
#include "publisher/IOnlineServices.hpp"

namespace Boot {

using namespace engine;
using namespace Features::Shop;

Task<> WarmupShopState::Run(CancellationToken) {
    std::vector<Publisher::StoreProduct> products;
    if (const auto* shop = _container->Find<IShopDataService>())
        for (const ShopProductsData& product : shop->GetAllProducts())
            products.push_back({product.ID, product.Price});
    co_await _container->Get<Publisher::IPurchaseStore>().Initialize(std::move(products));
    TrackBootState("Game shop initialized");
    EnterState(GlobalState::WarmUpFeaturesState);
}

}
