#include "rewards/giveout/RewardsPayment.hpp"

#include "engine/tasks/Together.hpp"
#include "logging/Log.hpp"

namespace Rewards {

using namespace engine;
using Foundation::MetaData;

Task<> RewardsPayment::Pay(StorageRewardData entry) {
    co_await Apply(entry.Reward, entry.MetaData);
    _rewardsStorage->Forget(entry);
}

Task<> RewardsPayment::Pay(const RewardsGroup& entries) {
    std::vector<Task<>> payments;
    for (const StorageRewardData& entry : entries)
        payments.push_back(Pay(entry));
    return WhenAll(std::move(payments));
}

Task<> RewardsPayment::Apply(SharedReward reward, MetaData metaData) {
    if (const auto* chest = dynamic_cast<const ChestReward*>(reward.get())) {
        std::vector<Task<>> payments;
        for (const SharedReward& inner : chest->rewards)
            payments.push_back(Apply(inner, {metaData.Source, metaData.Detail,
                                             fmt::format("{}-{}", metaData.CallId, payments.size())}));
        co_return co_await WhenAll(std::move(payments));
    }
    try {
        // The event may have ended since the reward was earned.
        const auto* currency = dynamic_cast<const EventReward*>(reward.get());
        if (currency && !_wallet->EventAccount())
            reward = _equalityService->Swap(*currency);
        co_await _globalRewardsService->ApplyReward(reward, false, std::move(metaData));
    } catch (const Cancelled&) {
        throw;
    } catch (const std::exception& error) {
        Log::Rewards::Error("The reward {} could not be given: {}", reward->Class().Name, error.what());
    }
}

}
