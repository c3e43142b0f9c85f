/*
 * Finds the template for a gift type in a map and makes an actor of it under the root.
 */
#include "rewards/boxes/GiftRewardAnimationMonoComponent.hpp"

#include "logging/Log.hpp"

namespace Rewards {

using namespace engine;

Ref<Foundation::Actor> GiftRewardAnimationMonoComponent::SpawnReward(GiftType giftType) const {
    const auto box = _rewardBoxes.find(giftType);
    if (box == _rewardBoxes.end()) {
        Log::Rewards::Error("RewardBoxes dictionary not contain GiftType {}", NameOf(giftType));
        // Callers have to check for this null.
        return nullptr;
    }
    return &box->second.Instantiate<Foundation::Actor>(*_root);
}

}
