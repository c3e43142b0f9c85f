/*
 * Pays entries and removes each from the save once it is paid. Pay waits for the entry's show,
 * then Apply sends a chest to ApplyInner, which calls Apply for each reward inside, and anything
 * else to ApplyPatiently, which tries again when refused. Failures come back as false and leave
 * the entry saved.
 */
#include "rewards/giveout/RewardsPayment.hpp"

#include "engine/tasks/FrameLoop.hpp"
#include "engine/tasks/Together.hpp"
#include "logging/Log.hpp"

namespace Rewards {

using namespace engine;
using Foundation::MetaData;

namespace {

constexpr int paymentAttempts = 4;
// Multiplied by the attempt's number: the pauses are 0.2, 0.4 and 0.6 s before the fourth and last
// try.
constexpr double secondsBetweenAttempts = 0.2;

}

Task<> RewardsPayment::Pay(StorageRewardData entry, Task<> show) {
    co_await Ended(show);
    if (show.IsCancelled()) // the game closes, and shows it after the next start
        throw Cancelled();
    // Forgotten only after the payment, so a game that ends in between still has the entry.
    if (co_await Apply(entry.Reward, entry.MetaData))
        _rewardsStorage->Forget(entry);
}

Task<> RewardsPayment::Pay(const RewardsGroup& entries, const Task<>& show) {
    std::vector<Task<>> payments;
    for (const StorageRewardData& entry : entries)
        payments.push_back(Pay(entry, show));
    return WhenAll(std::move(payments));
}

Task<bool> RewardsPayment::ApplyInner(std::shared_ptr<const ChestReward> chest, std::string callId) {
    const std::string source =
        fmt::format("Chest:{}, Rewards : {}", NameOf(chest->ChestType), chest->rewards.size());
    std::vector<Task<bool>> payments;
    for (const SharedReward& inner : chest->rewards) {
        MetaData metaData = Foundation::MetaDataCreator::Create(source, inner->Value());
        // The size is the index of this reward: chest "gift" pays gift-0 and gift-1, and a chest
        // inside the second pays gift-1-0.
        metaData.CallId = fmt::format("{}-{}", callId, payments.size());
        payments.push_back(Apply(inner, std::move(metaData)));
    }
    bool isPaid = true;
    // Each payment is awaited even after one has failed. A single false keeps the whole chest in
    // the save.
    for (const Task<bool>& payment : payments)
        isPaid &= co_await payment;
    co_return isPaid;
}

Task<bool> RewardsPayment::Apply(SharedReward reward, MetaData metaData) {
    if (auto chest = std::dynamic_pointer_cast<const ChestReward>(reward))
        co_return co_await ApplyInner(std::move(chest), std::move(metaData.CallId));
    try {
        co_await ApplyPatiently(reward, std::move(metaData));
        co_return true;
    } catch (const Cancelled&) {
        // Caught ahead of std::exception, so that a cancellation is not logged as a failed
        // payment.
        throw;
    } catch (const std::exception& error) {
        Log::Rewards::Error("The reward {} could not be given, it waits for the next start: {}",
                            reward->Class().Name, error.what());
    }
    co_return false;
}

// There is no reason to refuse a gift, so the server will have thought better of it in a moment.
Task<> RewardsPayment::ApplyPatiently(SharedReward reward, MetaData metaData) {
    for (int attempt = 1;; ++attempt) {
        try {
            co_return co_await _globalRewardsService->ApplyReward(reward, false, metaData);
        } catch (const WalletRefusedError&) {
            // Other errors leave at the first attempt; a refusal does so at the fourth.
            if (attempt == paymentAttempts)
                throw;
        }
        co_await Seconds(secondsBetweenAttempts * attempt);
    }
}

}
