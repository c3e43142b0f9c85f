#include "rewards/giveout/RewardsPayment.hpp"

#include "engine/tasks/Together.hpp"
#include "logging/Log.hpp"

namespace Rewards {

using namespace engine;
using Foundation::MetaData;

Task<> RewardsPayment::Pay(StorageRewardData entry, Task<> show) {
    co_await Apply(entry.Reward, entry.MetaData);
    co_await Ended(show);
    if (show.IsCancelled()) // the game closes, and shows it after the next start
        throw Cancelled();
    _rewardsStorage->Forget(entry);
}

Task<> RewardsPayment::Pay(const RewardsGroup& entries, const Task<>& show) {
    std::vector<Task<>> payments;
    for (const StorageRewardData& entry : entries)
        payments.push_back(Pay(entry, show));
    return WhenAll(std::move(payments));
}

Task<> RewardsPayment::ApplyInner(std::shared_ptr<const ChestReward> chest, std::string callId) {
    const std::string source =
        fmt::format("Chest:{}, Rewards : {}", NameOf(chest->ChestType), chest->rewards.size());
    std::vector<Task<>> payments;
    for (const SharedReward& inner : chest->rewards) {
        MetaData metaData = Foundation::MetaDataCreator::Create(source, inner->Value());
        metaData.CallId = fmt::format("{}-{}", callId, payments.size());
        payments.push_back(Apply(inner, std::move(metaData)));
    }
    return WhenAll(std::move(payments));
}

Task<> RewardsPayment::Apply(SharedReward reward, MetaData metaData) {
    if (auto chest = std::dynamic_pointer_cast<const ChestReward>(reward))
        co_return co_await ApplyInner(std::move(chest), std::move(metaData.CallId));
    try {
        // The event may have ended since the reward was earned.
        const auto* currency = dynamic_cast<const EventReward*>(reward.get());
        if (currency && !_wallet->EventAccount())
            reward = _equalityService->Swap(*currency);
        const auto* swords = dynamic_cast<const FoldReward*>(reward.get());
        if (swords && !_wallet->HasFoldEvent())
            reward = _equalityService->Swap(*swords);
        co_await _globalRewardsService->ApplyReward(reward, false, std::move(metaData));
    } catch (const Cancelled&) {
        throw;
    } catch (const std::exception& error) {
        Log::Rewards::Error("The reward {} could not be given: {}", reward->Class().Name, error.what());
    }
}

}
