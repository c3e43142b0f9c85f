#pragma once

#include "balance/IGlobalBalanceService.hpp"
#include "engine/scopes/Inject.hpp"
#include "features/shop/IBundleRewardsService.hpp"
#include "rewards/model/RewardTypeExtensions.hpp"

namespace Features::Shop {

class BundleRewardsService final : public engine::Object, public IBundleRewardsService {
public:
    std::shared_ptr<Rewards::BundleReward> CreateReward(const std::string& id) override;
    std::shared_ptr<Rewards::BundleReward>
    CreateReward(const std::string& id, const Balance::BundleRewardsContainer& bundleRewards) override;
    void LoadGoogleSheets() override;

private:
    const Balance::BundleRewardsContainer* _bundleRewards = nullptr;
    engine::Inject<Balance::IGlobalBalanceService> _globalBalanceService;
    engine::Inject<Rewards::RewardTypeExtensions> _rewardTypeExtensions;
};

// Binds what turns bundles into rewards and adds the tables that it reads.
void InstallBundles(engine::Scope& scope);

}
