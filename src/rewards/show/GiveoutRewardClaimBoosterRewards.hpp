/*
 * The step of a give-out that pays boosters; the base class runs Apply first and asks Next
 * afterwards.
 */
#pragma once

#include "rewards/giveout/RewardsPayment.hpp"
#include "rewards/show/GiveoutRewardsState.hpp"

namespace Rewards {

class GiveoutRewardClaimBoosterRewards final : public GiveoutRewardsState {
    engine::Task<> Apply(engine::CancellationToken token) override;
    std::optional<Foundation::StateType> Next() const override;

    engine::Inject<RewardsPayment> _payment;
};

}
