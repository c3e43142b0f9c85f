/*
 * Takes rewards out of the queue and has them paid, either behind the window or silently. The
 * window is a lock made of a shared pointer: TakeWindow hands it out, _show only watches it, and
 * the next give-out starts when it has expired. A simulation goes past both.
 */
#include "rewards/giveout/GiveoutRewardsService.hpp"

#include "engine/tasks/FrameLoop.hpp"
#include "tools/api/IGameSimulatorService.hpp"

namespace Rewards {

using namespace engine;
using Foundation::MetaDataCreator;

namespace {

// A chest is opened there, and a booster waits there for its player.
bool WantsWindow(const RewardBase& reward) {
    return dynamic_cast<const ChestReward*>(&reward) || dynamic_cast<const BoosterReward*>(&reward);
}

}

bool GiveoutRewardsService::IsSimulation() const {
    auto* simulator = _gameSimulatorService.Find();
    return simulator && simulator->IsSimulation().Value();
}

Task<> GiveoutRewardsService::PlayRewardsGiveout(std::string callId) {
    if (IsSimulation())
        co_return co_await GiveSilently(Take(callId));
    // Without a window object, the queue is taken only when this runs, after the wait.
    std::function<Task<>()> play = [this, callId] { return _payment->Pay(Take(callId)); };
    if (IGiveoutWindow* window = _window.Find())
        play = window->Prepare(callId);
    const std::shared_ptr<void> show = co_await TakeWindow({}); // what was queued since it began comes next
    co_await play();
}

Task<std::shared_ptr<void>> GiveoutRewardsService::TakeWindow(CancellationToken token) {
    while (GiveoutInProgress())
        co_await NextFrame(token);
    // Only the lifetime of this value counts. Nothing is awaited between the last check and the
    // assignment, so another waiter finds the window taken.
    const auto show = std::make_shared<char>();
    _show = show;
    co_return show;
}

Task<> GiveoutRewardsService::GiveSilently(RewardsGroup taken) {
    RewardsGroup rewards;
    for (StorageRewardData& entry : taken) {
        if (WantsWindow(*entry.Reward) && !IsSimulation()) {
            _rewardsStorage->ReturnReward(std::move(entry));
            continue;
        }
        if (!entry.IsFromEarlierRun) {
            // The fresh metadata would lose the CallId, so it is carried over.
            const std::string callId = entry.MetaData.CallId;
            entry.MetaData = MetaDataCreator::Create("Rewards", entry.Reward);
            entry.MetaData.CallId = callId;
        }
        rewards.push_back(std::move(entry));
    }
    return _payment->Pay(rewards);
}

}
