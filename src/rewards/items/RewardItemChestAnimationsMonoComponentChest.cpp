#include "rewards/items/RewardItemChestAnimationsMonoComponentChest.hpp"

#include "rewards/items/Vanishing.hpp"

namespace Rewards {

using namespace engine;

void RewardItemChestAnimationsMonoComponentChest::Init() { Vanishing::Undo(*_canvasGroup); }

Task<> RewardItemChestAnimationsMonoComponentChest::PlayFlyingToPanelEffects(CancellationToken token) {
    return Vanishing::Play(*_canvasGroup, 0.1, std::move(token));
}

}
