/*
 * Queues rewards in the storage and gives them out, with one holder of the window at a time.
 * Adding and listing go straight to the storage; what is taken from there goes on to the payment,
 * which waits for its turn only when the window is used.
 */
#pragma once

#include "rewards/giveout/IGiveoutRewardsService.hpp"
#include "rewards/giveout/IGiveoutWindow.hpp"
#include "rewards/giveout/RewardsPayment.hpp"

namespace Tools {
class IGameSimulatorService;
}

namespace Rewards {

class GiveoutRewardsService final : public engine::Object, public IGiveoutRewardsService {
public:
    // An empty CallId stands for the whole queue; Take makes that choice.
    engine::Task<> PlayRewardsGiveout() override { return PlayRewardsGiveout(""); }
    engine::Task<> PlayRewardsGiveout(std::string callId) override;
    engine::Task<> GiveRewardsWithoutWindow() override {
        return GiveSilently(_rewardsStorage->TakeRewards());
    }
    engine::Task<> GiveRewardsWithoutWindow(std::string callId) override {
        return GiveSilently(_rewardsStorage->TakeRewards(callId));
    }
    void AddReward(const SharedReward& reward, const Foundation::MetaData& metaData) override {
        _rewardsStorage->AddReward(reward, metaData);
    }
    void AddReward(const RewardsList& rewards, const Foundation::MetaData& metaData) override {
        _rewardsStorage->AddReward(rewards, metaData);
    }
    engine::Task<std::shared_ptr<void>> TakeWindow(engine::CancellationToken token) override;
    // True while any copy of the pointer from TakeWindow lives. There is no call to give the
    // window back: its holder drops the pointer.
    bool GiveoutInProgress() const override { return !_show.expired(); }
    bool RewardsExist() const override { return !GetRewards().empty(); }
    RewardsList GetRewards() const override { return _rewardsStorage->GetRewards(); }

private:
    bool IsSimulation() const;
    // Of all calls for an empty text.
    RewardsGroup Take(const std::string& callId) {
        return callId.empty() ? _rewardsStorage->TakeRewards() : _rewardsStorage->TakeRewards(callId);
    }
    engine::Task<> GiveSilently(RewardsGroup taken);

    std::weak_ptr<void> _show; // kept by whoever has the window
    engine::Inject<IRewardsStorage> _rewardsStorage;
    engine::Inject<RewardsPayment> _payment;
    // This and the simulator may be absent, so they are asked for with Find and checked.
    engine::Inject<IGiveoutWindow> _window;
    engine::Inject<Tools::IGameSimulatorService> _gameSimulatorService;
};

}
