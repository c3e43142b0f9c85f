#include "features/shop/ShopInstaller.hpp"

#include "boot/start/StartPlan.hpp"
#include "features/shop/BundleRewardsService.hpp"
#include "features/shop/ShopBalanceService.hpp"
#include "features/shop/ShopDataService.hpp"
#include "features/shop/ShopService.hpp"

namespace Features::Shop {

using Boot::StartMoment;

void InstallShop(engine::Scope& scope) {
    InstallBundles(scope);
    scope.Bind<ShopBalanceService, IShopBalanceService>();
    scope.Bind<ShopDataService, IShopDataService>();
    scope.Bind<ShopSaveLoadService, IShopSaveLoadService>();
    scope.Bind<ShopService, IShopService>();
    auto& start = scope.Get<Boot::StartPlan>();
    start.AddSave<ShopSaveLoadService, ShopService>();
    start.At(StartMoment::Visuals, &IShopService::Warmup);
    start.At(StartMoment::Shop, &IShopService::Initialize);
}

}
