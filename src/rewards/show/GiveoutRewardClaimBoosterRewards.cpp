/*
 * Takes the boosters out of the current group, so that no later step pays them again, and hands
 * them to the payment; the soft rewards come next.
 */
#include "rewards/show/GiveoutRewardClaimBoosterRewards.hpp"

#include "rewards/show/GiveoutRewardsClaimSoftRewards.hpp"
#include "rewards/views/IsAnyOf.hpp"

namespace Rewards {

using namespace engine;
using Foundation::StateType;

Task<> GiveoutRewardClaimBoosterRewards::Apply(CancellationToken) {
    return _payment->Pay(_rewardsStorage->TakeFromGroup(IsAnyOf<BoosterReward>));
}

std::optional<StateType> GiveoutRewardClaimBoosterRewards::Next() const {
    return StateType::Of<GiveoutRewardsClaimSoftRewards>();
}

}
