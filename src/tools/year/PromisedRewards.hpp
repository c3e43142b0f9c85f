/*
 * Notes rewards in the promise book on their way to the real give-out. Both forms of AddReward end
 * in the list form, which writes the promise before it hands the rewards on; the other calls go
 * straight through and leave the book alone.
 */
#pragma once

#include "engine/base/Object.hpp"
#include "rewards/giveout/IGiveoutRewardsService.hpp"
#include "tools/year/PromiseBook.hpp"

namespace Tools {

// Stands before the game's give-out and writes down what features promise there.
class PromisedRewards final : public engine::Object, public Rewards::IGiveoutRewardsService {
public:
    // Both pointers are followed at once and kept as references, so neither may be null, and the
    // book and the give-out must outlive this object.
    PromisedRewards(PromiseBook* book, Rewards::IGiveoutRewardsService* giveout)
        : _book(*book),
          _giveout(*giveout) {}

    engine::Task<> PlayRewardsGiveout() override { return _giveout.PlayRewardsGiveout(); }
    engine::Task<> GiveRewardsWithoutWindow() override { return _giveout.GiveRewardsWithoutWindow(); }
    engine::Task<> PlayRewardsGiveout(std::string callId) override {
        return _giveout.PlayRewardsGiveout(std::move(callId));
    }
    engine::Task<> GiveRewardsWithoutWindow(std::string callId) override {
        return _giveout.GiveRewardsWithoutWindow(std::move(callId));
    }
    void AddReward(const Rewards::SharedReward& reward, const Foundation::MetaData& reason) override {
        // Goes through the list form, so that a single reward is noted too, and once only.
        AddReward(Rewards::RewardsList{reward}, reason);
    }
    void AddReward(const Rewards::RewardsList& rewards, const Foundation::MetaData& reason) override;
    engine::Task<std::shared_ptr<void>> TakeWindow(engine::CancellationToken token) override {
        return _giveout.TakeWindow(std::move(token));
    }
    bool GiveoutInProgress() const override { return _giveout.GiveoutInProgress(); }
    bool RewardsExist() const override { return _giveout.RewardsExist(); }
    Rewards::RewardsList GetRewards() const override { return _giveout.GetRewards(); }

private:
    PromiseBook& _book;
    Rewards::IGiveoutRewardsService& _giveout;
};

}
