#include "rewards/giveout/GiveoutRewardsService.hpp"

#include "engine/tasks/Together.hpp"
#include "logging/Log.hpp"

namespace Rewards {

using namespace engine;
using Foundation::MetaData;

void GiveoutRewardsService::AddReward(const SharedReward& reward, const MetaData& metaData) {
    if (const auto* bundle = dynamic_cast<const BundleReward*>(reward.get()))
        AddReward(bundle->Rewards, metaData);
    else if (reward)
        _allRewards.push_back({reward, metaData});
}

void GiveoutRewardsService::AddReward(const RewardsList& rewards, const MetaData& metaData) {
    for (const SharedReward& reward : rewards)
        AddReward(reward, metaData);
}

RewardsList GiveoutRewardsService::GetRewards() const {
    RewardsList rewards;
    for (const StorageRewardData& entry : _allRewards)
        rewards.push_back(entry.Reward);
    return rewards;
}

Task<> GiveoutRewardsService::PlayRewardsGiveout() {
    _isInProgress = true;
    co_await GiveRewardsWithoutWindow();
    _isInProgress = false;
}

Task<> GiveoutRewardsService::GiveRewardsWithoutWindow() {
    std::vector<Task<>> applications;
    for (StorageRewardData& entry : std::exchange(_allRewards, {}))
        applications.push_back(Apply(std::move(entry)));
    co_await WhenAll(std::move(applications));
}

// One reward that fails takes nothing from the others.
Task<> GiveoutRewardsService::Apply(StorageRewardData entry) {
    if (const auto* chest = dynamic_cast<const ChestReward*>(entry.Reward.get())) {
        for (const SharedReward& reward : chest->rewards)
            co_await Apply({reward, entry.MetaData});
        co_return;
    }
    try {
        co_await _globalRewardsService->ApplyReward(entry.Reward, false, entry.MetaData);
    } catch (const Cancelled&) {
        throw;
    } catch (const std::exception& error) {
        Log::Rewards::Error("The reward {} could not be given: {}", entry.Reward->Class().Name, error.what());
    }
}

}
