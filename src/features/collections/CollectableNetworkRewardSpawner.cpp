#include "features/collections/CollectableNetworkRewardSpawner.hpp"

#include "features/collections/CollectableTables.hpp"

namespace Features::Collections {

using Rewards::RewardsList;

RewardsList CollectableNetworkRewardSpawner::GetBookReward() const {
    const char* table =
        _runtimeData->Album.IsNewGame ? CollectableRewardTables::LaterBook : CollectableRewardTables::Book;
    RewardsList rewards;
    for (const auto& row :
         Balance::TableOf<CollectableBookRewardsContainer>(*_globalBalanceService, table).GetFirst())
        rewards.push_back(_rewardFactory->CreateReward(row.RewardType, row.AmountReward));
    return rewards;
}

RewardsList CollectableNetworkRewardSpawner::GetCollectionReward(int indexSet) const {
    const char* table =
        _runtimeData->Album.IsNewGame ? CollectableRewardTables::LaterSets : CollectableRewardTables::Sets;
    RewardsList rewards;
    for (const auto& row :
         Balance::TableOf<CollectableCollectionRewardsContainer>(*_globalBalanceService, table).GetFirst())
        if (row.CollectionIndex == indexSet)
            rewards.push_back(_rewardFactory->CreateReward(row.RewardType, row.AmountReward));
    return rewards;
}

}
