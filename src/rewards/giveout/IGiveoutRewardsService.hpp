#pragma once

#include "engine/tasks/Task.hpp"
#include "foundation/values/MetaDataCreator.hpp"
#include "rewards/model/RewardBase.hpp"

namespace Rewards {

// Features queue what the player has earned, each reward with its reason, and let it be given out together.
// What was not paid when the game ended is given out after the next start.
class IGiveoutRewardsService {
public:
    virtual ~IGiveoutRewardsService() = default;
    // Ends when everything that was queued is paid.
    virtual engine::Task<> PlayRewardsGiveout() = 0;
    virtual engine::Task<> GiveRewardsWithoutWindow() = 0;
    // Only those that were queued with this CallId; the others wait for their own give-out.
    virtual engine::Task<> PlayRewardsGiveout(std::string callId) = 0;
    virtual engine::Task<> GiveRewardsWithoutWindow(std::string callId) = 0;
    // The reward is saved before whatever the caller saves after this call, such as his claim. If the game
    // ends between the two he will claim again: a reason with a CallId of the claim's own, such as "calendar
    // 2026-12-24", makes both one.
    virtual void AddReward(const SharedReward& reward, const Foundation::MetaData& metaData) = 0;
    virtual void AddReward(const RewardsList& rewards, const Foundation::MetaData& metaData) = 0;
    // Whoever shows rewards on his own takes their window for as long as he keeps the value. Give-outs wait.
    virtual engine::Task<std::shared_ptr<void>> TakeWindow(engine::CancellationToken token) = 0;
    // Somebody has the window.
    virtual bool GiveoutInProgress() const = 0;
    virtual bool RewardsExist() const = 0;
    // What waits in the queue. A bundle is queued as its rewards.
    virtual RewardsList GetRewards() const = 0;
};

}
