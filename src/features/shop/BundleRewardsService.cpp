#include "features/shop/BundleRewardsService.hpp"

#include "balance/BundleRewardsContainer.hpp"
#include "boot/start/StartPlan.hpp"
#include "features/shop/ShopBalanceContainer.hpp"
#include "features/shop/ShopTables.hpp"

#include <stdexcept>

namespace Features::Shop {

using Balance::BundleRewardsContainer;
using Rewards::BundleReward;

namespace {

constexpr const char* bundlesTable = "Main.BundleRewards";

}

void BundleRewardsService::LoadGoogleSheets() {
    _bundleRewards = _globalBalanceService->Get<BundleRewardsContainer>(bundlesTable);
}

std::shared_ptr<BundleReward> BundleRewardsService::CreateReward(const std::string& id) {
    if (!_bundleRewards)
        throw std::logic_error("The bundle " + id + " is asked for, but Main.BundleRewards is not loaded");
    return CreateReward(id, *_bundleRewards);
}

std::shared_ptr<BundleReward>
BundleRewardsService::CreateReward(const std::string& id, const BundleRewardsContainer& bundleRewards) {
    const auto* row = bundleRewards.Get(id);
    if (!row)
        throw std::out_of_range("There is no reward bundle " + id);
    auto bundle = std::make_shared<BundleReward>();
    for (const auto& [type, value] : row->Rewards)
        if (auto reward = _rewardTypeExtensions->CreateReward(type, value))
            bundle->Rewards.push_back(std::move(reward));
    if (bundle->Rewards.empty())
        throw std::out_of_range("Nothing is in the reward bundle " + id);
    return bundle;
}

void InstallBundles(engine::Scope& scope) {
    Balance::BalanceTables::Add<BundleRewardsContainer>(bundlesTable);
    Balance::BalanceTables::Add<ShopBalanceContainer>();
    AddShopTables();
    scope.Bind<BundleRewardsService, IBundleRewardsService>();
    scope.Get<Boot::StartPlan>().At(Boot::StartMoment::Tables, &IBundleRewardsService::LoadGoogleSheets);
}

}
