/*
 * Builds a chest's list with one view per reward, in the order given, and a separator between
 * neighbours. SpawnRewards asks ViewFor which template fits the reward's type, then hands the new
 * view that same reward.
 */
#include "rewards/boxes/ChestActorRewardsFactoryMonoComponent.hpp"

#include "rewards/views/IsAnyOf.hpp"
#include "rewards/views/RewardViewMonoComponent.hpp"

namespace Rewards {

using namespace engine;

void ChestActorRewardsFactoryMonoComponent::SpawnRewards(const RewardsList& rewards) const {
    for (std::size_t index = 0; index < rewards.size(); ++index) {
        // The separator goes before each view but the first, so three rewards get two of them.
        if (index > 0 && _chestActorConfig->PlusPrefab)
            _chestActorConfig->PlusPrefab.Instantiate(*_root);
        ViewFor(rewards[index]).Instantiate<RewardViewMonoComponent>(*_root).Initialize(rewards[index]);
    }
}

const TemplateHandle& ChestActorRewardsFactoryMonoComponent::ViewFor(const SharedReward& reward) const {
    if (IsAnyOf<MoneyReward>(reward))
        return _chestActorConfig->MoneyActorView;
    if (IsAnyOf<EnergyReward>(reward))
        return _chestActorConfig->EnergyActorView;
    if (IsAnyOf<EventReward>(reward))
        return _chestActorConfig->EventRewardView;
    if (IsAnyOf<BoosterReward>(reward))
        return _chestActorConfig->BoosterView;
    if (IsAnyOf<ChestReward>(reward))
        return _chestActorConfig->ChestView;
    // This leaves SpawnRewards midway: views made for earlier rewards stay under the root.
    throw std::invalid_argument("A chest's list has no view for " +
                                std::string(reward ? reward->Class().Name : "none"));
}

}
