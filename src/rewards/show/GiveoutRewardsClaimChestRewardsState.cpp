/*
 * Takes the chests out of the current group and pays them, handing their opening to the payment as
 * a task. A group without chests passes through untouched.
 */
#include "rewards/show/GiveoutRewardsClaimChestRewardsState.hpp"

#include "rewards/show/GiveoutRewardsCheckNextRewardsState.hpp"
#include "rewards/views/IsAnyOf.hpp"

namespace Rewards {

using namespace engine;
using Foundation::StateType;

Task<> GiveoutRewardsClaimChestRewardsState::Apply(CancellationToken) {
    const RewardsGroup chests = _rewardsStorage->TakeFromGroup(IsAnyOf<ChestReward>);
    if (chests.empty())
        return {};
    // Without a chest giver, the chests are paid with an empty task in place of the opening.
    auto* chestGiver = _chestGiver.Find();
    return _payment->Pay(chests, chestGiver ? chestGiver->OpenChests(chests) : Task<>());
}

std::optional<StateType> GiveoutRewardsClaimChestRewardsState::Next() const {
    return StateType::Of<GiveoutRewardsCheckNextRewardsState>();
}

}
