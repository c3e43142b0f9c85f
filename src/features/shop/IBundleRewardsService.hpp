#pragma once

#include "rewards/model/RewardBase.hpp"

namespace Balance {
class BundleRewardsContainer;
}

namespace Features::Shop {

// Turns the name of a bundle into its rewards. They are new at every call, so they may be changed.
class IBundleRewardsService {
public:
    virtual ~IBundleRewardsService() = default;
    // A bundle of the table "Main.BundleRewards". An unknown name is an error.
    virtual std::shared_ptr<Rewards::BundleReward> CreateReward(const std::string& id) = 0;
    virtual std::shared_ptr<Rewards::BundleReward>
    CreateReward(const std::string& id, const Balance::BundleRewardsContainer& bundleRewards) = 0;
    virtual void LoadGoogleSheets() = 0;
};

}
