/*
 * Closes a group: takes what is still in it, drops it from the storage and pays that remainder.
 * While groups are left it leads back to showing, otherwise to the end.
 */
#include "rewards/show/GiveoutRewardsCheckNextRewardsState.hpp"

#include "rewards/show/GiveoutRewardsCompleteState.hpp"
#include "rewards/show/GiveoutRewardsShowExistRewardsState.hpp"

namespace Rewards {

using namespace engine;
using Foundation::StateType;

// A step that failed has left something.
Task<> GiveoutRewardsCheckNextRewardsState::Apply(CancellationToken) {
    const RewardsGroup rest = _rewardsStorage->TakeFromGroup([](const SharedReward&) { return true; });
    // Comes before the payment, so that a failure there can't lead Next back to the same group.
    _rewardsStorage->RemoveGroup();
    return _payment->Pay(rest);
}

std::optional<StateType> GiveoutRewardsCheckNextRewardsState::Next() const {
    return _rewardsStorage->Groups().empty() ? StateType::Of<GiveoutRewardsCompleteState>()
                                             : StateType::Of<GiveoutRewardsShowExistRewardsState>();
}

}
