#pragma once

#include "engine/scopes/Inject.hpp"
#include "rewards/applying/IGlobalRewardsService.hpp"
#include "rewards/giveout/IGiveoutRewardsService.hpp"

namespace Rewards {

// Pays the queued rewards at once. What is queued meanwhile waits for the next give-out.
class GiveoutRewardsService final : public engine::Object, public IGiveoutRewardsService {
public:
    engine::Task<> PlayRewardsGiveout() override;
    engine::Task<> GiveRewardsWithoutWindow() override;
    void AddReward(const SharedReward& reward, const Foundation::MetaData& metaData) override;
    void AddReward(const RewardsList& rewards, const Foundation::MetaData& metaData) override;
    bool GiveoutInProgress() const override { return _isInProgress; }
    void SetGiveoutInProgress(bool isInProgress) override { _isInProgress = isInProgress; }
    bool RewardsExist() const override { return !_allRewards.empty(); }
    RewardsList GetRewards() const override;

private:
    struct StorageRewardData {
        SharedReward Reward;
        Foundation::MetaData MetaData;
    };
    engine::Task<> Apply(StorageRewardData entry);

    std::vector<StorageRewardData> _allRewards;
    bool _isInProgress = false;
    engine::Inject<IGlobalRewardsService> _globalRewardsService;
};

}
