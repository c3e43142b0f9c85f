#pragma once

#include "engine/scopes/Inject.hpp"
#include "rewards/model/RewardBase.hpp"

namespace Features::Boosters {
class IGlobalBoosterService;
}
namespace Features::Collections {
class IChestDataService;
}
namespace Features::Shop {
class IBundleRewardsService;
}

namespace Rewards {

class IEqualityService;
class Wallet;

// Makes rewards from the two cells by which the balance tables describe them: a kind and a value.
class RewardTypeExtensions final : public engine::Object {
public:
    // None for the kinds None and Card, and for cells that describe none, which go to the log. The reward is
    // new and its caller's own.
    SharedReward CreateReward(MainRewardType rewardType, std::string_view val) const;
    std::shared_ptr<BoosterReward> CreateBoosterReward(Features::Boosters::BoosterType boosterType,
                                                       const std::string& id) const;
    // Makes a prize whole that was read from a record. The time of a booster isn't part of its stored form:
    // false when no table tells it any more. One that the record has lost becomes the default reward.
    bool Refresh(SharedReward& stored) const;
    // For callers whose table has no fitting row: better a small gift than none.
    SharedReward DefaultExceptionReward() const;

private:
    SharedReward Make(MainRewardType rewardType, std::string_view val) const;
    SharedReward CreateEventReward(std::int64_t count) const;

    engine::Inject<Features::Collections::IChestDataService> _chestDataService;
    engine::Inject<Features::Boosters::IGlobalBoosterService> _globalBoosterService;
    engine::Inject<Features::Shop::IBundleRewardsService> _bundleRewardsService;
    engine::Inject<IEqualityService> _equalityService;
    engine::Inject<Wallet> _wallet;
};

}
