#include "rewards/show/GiveoutRewardClaimBoosterRewards.hpp"

#include "rewards/show/GiveoutRewardsClaimSoftRewards.hpp"
#include "rewards/show/GiveoutRewardsStateMachine.hpp"
#include "rewards/views/IsAnyOf.hpp"

namespace Rewards {

using namespace engine;
using Foundation::StateType;

Task<> GiveoutRewardClaimBoosterRewards::Apply(CancellationToken) {
    const RewardsGroup boosters = _rewardsStorage->TakeFromGroup(IsAnyOf<BoosterReward>);
    dynamic_cast<GiveoutRewardsStateMachine&>(StateMachine()).DoesWindowFollow = !boosters.empty();
    return _payment->Pay(boosters);
}

std::optional<StateType> GiveoutRewardClaimBoosterRewards::Next() const {
    return StateType::Of<GiveoutRewardsClaimSoftRewards>();
}

}
