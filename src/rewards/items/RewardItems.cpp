#include "rewards/items/RewardItems.hpp"

#include "engine/templates/ComponentTypes.hpp"
#include "rewards/items/Bob.hpp"
#include "rewards/items/CoinSounds.hpp"
#include "rewards/items/RewardItemChestAnimationsMonoComponentCard.hpp"
#include "rewards/items/RewardItemChestAnimationsMonoComponentChest.hpp"
#include "rewards/items/RewardItemChestAnimationsMonoComponentEnergy.hpp"
#include "rewards/items/RewardItemChestAnimationsMonoComponentEvent.hpp"
#include "rewards/items/RewardItemChestAnimationsMonoComponentMoney.hpp"
#include "rewards/items/RewardItemChestAnimationsMonoComponentPoints.hpp"
#include "rewards/items/StayingRewardItems.hpp"

namespace Rewards {

void InstallRewardItems(engine::Scope& scope) {
    scope.Bind<RewardCounters>();
    scope.Bind<CoinSounds>();
}

void AddRewardItems() {
    engine::ComponentTypes::Add<
        Bob, RewardItemChestAnimationsMonoComponentCard, RewardItemChestAnimationsMonoComponentChest,
        RewardItemChestAnimationsMonoComponentEnergy, RewardItemChestAnimationsMonoComponentEvent,
        RewardItemChestAnimationsMonoComponentHunterLeague, RewardItemChestAnimationsMonoComponentMoney,
        RewardItemChestAnimationsMonoComponentTournamentPoints,
        RewardItemChestGiverAnimationsMonoComponentEnergy,
        RewardItemChestGiverAnimationsMonoComponentMoney>();
}

}
