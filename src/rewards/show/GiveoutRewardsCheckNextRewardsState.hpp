#pragma once

#include "rewards/giveout/RewardsPayment.hpp"
#include "rewards/show/GiveoutRewardsState.hpp"

namespace Rewards {

// The group is done: what its steps have left is paid unseen, then comes the next one.
class GiveoutRewardsCheckNextRewardsState final : public GiveoutRewardsState {
    engine::Task<> Apply(engine::CancellationToken token) override;
    std::optional<Foundation::StateType> Next() const override;

    engine::Inject<RewardsPayment> _payment;
};

}
