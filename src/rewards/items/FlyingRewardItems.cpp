#include "rewards/items/FlyingRewardItems.hpp"

#include "rewards/items/Vanishing.hpp"

namespace Rewards {

using namespace engine;
using Presentation::AudioClipName;
using Presentation::SoundsGroupName;

void RewardItemChestAnimationsMonoComponentMoney::PlaySound() {
    RewardItemChestAnimationsMonoComponent::PlaySound(SoundsGroupName::MainGameplay,
                                                      AudioClipName::MainGamePlayMoveCollectCoins);
}

void RewardItemChestAnimationsMonoComponentEnergy::PlaySound() {
    RewardItemChestAnimationsMonoComponent::PlaySound(SoundsGroupName::MainGameplay,
                                                      AudioClipName::MainGamePlayMoveCollectEnergy);
}

void RewardItemChestAnimationsMonoComponentChest::Init() { Vanishing::Undo(*_canvasGroup); }

Task<> RewardItemChestAnimationsMonoComponentChest::PlayFlyingToPanelEffects(CancellationToken token) {
    return Vanishing::Play(*_canvasGroup, 0.1, std::move(token));
}

}
