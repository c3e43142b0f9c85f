#pragma once

#include "features/collections/CollectableRuntimeDataService.hpp"
#include "rewards/model/RewardTypeExtensions.hpp"

namespace Features::Collections {

// What complete sets and books give. The second book has tables of its own.
class CollectableNetworkRewardSpawner final : public engine::Object {
public:
    Rewards::RewardsList GetBookReward() const;
    Rewards::RewardsList GetCollectionReward(int indexSet) const;

private:
    void Add(Rewards::MainRewardType type, const std::string& amount, Rewards::RewardsList& rewards) const;

    engine::Inject<CollectableRuntimeDataService> _runtimeData;
    engine::Inject<Balance::IGlobalBalanceService> _globalBalanceService;
    engine::Inject<Rewards::RewardTypeExtensions> _rewardFactory;
};

}
