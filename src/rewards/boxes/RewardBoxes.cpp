/*
 * Registers the components of boxes and chests with the engine in a single call, which has to come
 * before templates that use them are made.
 */
#include "rewards/boxes/RewardBoxes.hpp"

#include "engine/templates/ComponentTypes.hpp"
#include "rewards/boxes/ButtonClicksOnGiftRewardsSelectionObserverMonoComponent.hpp"
#include "rewards/boxes/ChestActorAnimationsMonoComponent.hpp"
#include "rewards/boxes/ChestActorClicksObserverMonoComponent.hpp"
#include "rewards/boxes/ChestActorInformButtonMonoComponent.hpp"
#include "rewards/boxes/ChestActorRewardsFactoryMonoComponent.hpp"
#include "rewards/boxes/ChestGiverCardMoveMonoComponent.hpp"
#include "rewards/boxes/ChestRewardAnimationMonoComponent.hpp"
#include "rewards/boxes/ChestSpawnMoveMonoComponent.hpp"
#include "rewards/boxes/GiftRewardAnimationMonoComponent.hpp"
#include "rewards/boxes/GiftboxRewardAnimationMonoComponent.hpp"
#include "rewards/boxes/RewardSpawnMoveMonoComponent.hpp"

namespace Rewards {

void AddRewardBoxes() {
    // A new component needs its include above and its name in this list.
    // RewardAnimationMonoComponent is not listed, as its constructor is protected and it exists
    // only as the base of the chest and gift box animations.
    // JumpedChestRewardAnimationMonoComponent has no include of its own here: it comes with
    // ChestSpawnMoveMonoComponent.hpp.
    engine::ComponentTypes::Add<ButtonClicksOnGiftRewardsSelectionObserverMonoComponent,
                                ChestActorAnimationsMonoComponent, ChestActorClicksObserverMonoComponent,
                                ChestActorInformButtonMonoComponent, ChestActorRewardsFactoryMonoComponent,
                                ChestGiverCardMoveMonoComponent, ChestRewardAnimationMonoComponent,
                                ChestSpawnMoveMonoComponent, GiftRewardAnimationMonoComponent,
                                GiftboxRewardAnimationMonoComponent, JumpedChestRewardAnimationMonoComponent,
                                RewardSpawnMoveMonoComponent>();
}

}
