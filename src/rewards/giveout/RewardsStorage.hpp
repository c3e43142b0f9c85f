#pragma once

#include "rewards/giveout/GiveoutSaveData.hpp"
#include "rewards/giveout/IRewardsStorage.hpp"
#include "rewards/model/IEqualityService.hpp"
#include "rewards/model/RewardTypeExtensions.hpp"
#include "rewards/wallet/Wallet.hpp"

namespace Rewards {

class RewardsStorage final : public engine::Object,
                             public IRewardsStorage,
                             public SaveSystem::ISaveReader<GiveoutSaveData>,
                             public SaveSystem::ISaveWriter<GiveoutSaveData> {
public:
    void AddReward(const SharedReward& reward, const Foundation::MetaData& metaData) override;
    void AddReward(const RewardsList& rewards, const Foundation::MetaData& metaData) override;
    void GroupRewardsBy(std::size_t count, const std::string& callId) override;
    const std::deque<RewardsGroup>& Groups() const override { return _groups; }
    void RemoveGroup() override { _groups.pop_front(); }
    RewardsGroup TakeFromGroup(IsWanted isWanted) override;
    RewardsGroup TakeRewards() override { return Take(_allRewards.begin()); }
    RewardsGroup TakeRewards(const std::string& callId) override;
    void ReturnReward(StorageRewardData entry) override;
    void Forget(const StorageRewardData& entry) override;
    RewardsList GetRewards() const override;

    void ReadSave(const GiveoutSaveData* data) override;
    void WriteSave(GiveoutSaveData& saveData) override;

private:
    void Queue(const SharedReward& reward, const Foundation::MetaData& reason, int& count);
    // From here to the end of the queue.
    RewardsGroup Take(RewardsGroup::iterator first);
    bool IsQueued(const StorageRewardData& entry) const;
    // Whether it is another one now.
    bool Exchange(SharedReward& reward) const;
    engine::Task<> SaveSoon();

    RewardsGroup _allRewards;
    RewardsGroup _taken; // out of the queue, but not paid yet
    std::deque<RewardsGroup> _groups;
    // For a later version of the game or of its tables.
    RewardsGroup _unread;
    bool _isSaving = false;
    bool _isChanged = false;
    engine::Inject<GiveoutSaveLoadService> _saveLoadService;
    engine::Inject<RewardTypeExtensions> _rewardTypeExtensions;
    engine::Inject<IEqualityService> _equalityService;
    engine::Inject<Wallet> _wallet;
};

}
