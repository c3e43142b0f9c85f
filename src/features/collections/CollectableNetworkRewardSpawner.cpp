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
        Add(row.RewardType, row.AmountReward, rewards);
    return rewards;
}

RewardsList CollectableNetworkRewardSpawner::GetCollectionReward(int indexSet) const {
    const char* table =
        _runtimeData->Album.IsNewGame ? CollectableRewardTables::LaterSets : CollectableRewardTables::Sets;
    RewardsList rewards;
    for (const auto& row :
         Balance::TableOf<CollectableCollectionRewardsContainer>(*_globalBalanceService, table).GetFirst())
        if (row.CollectionIndex == indexSet)
            Add(row.RewardType, row.AmountReward, rewards);
    return rewards;
}

// A misspelt kind makes none.
void CollectableNetworkRewardSpawner::Add(Rewards::MainRewardType type, const std::string& amount,
                                          RewardsList& rewards) const {
    if (auto reward = _rewardFactory->CreateReward(type, amount))
        rewards.push_back(std::move(reward));
}

}
