/*
 * The chest step of a give-out, between the soft rewards and the check for the next group.
 */
#pragma once

#include "features/chests/IChestGiver.hpp"
#include "rewards/giveout/RewardsPayment.hpp"
#include "rewards/show/GiveoutRewardsState.hpp"

namespace Rewards {

// Has the chests opened one after the other.
class GiveoutRewardsClaimChestRewardsState final : public GiveoutRewardsState {
    engine::Task<> Apply(engine::CancellationToken token) override;
    std::optional<Foundation::StateType> Next() const override;

    engine::Inject<RewardsPayment> _payment;
    // Looked up with Find at the time of use, as there may be none.
    engine::Inject<Features::Collections::IChestGiver> _chestGiver;
};

}
