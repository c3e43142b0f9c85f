#include "rewards/items/RewardItemChestAnimationsMonoComponentMoney.hpp"

namespace Rewards {

using namespace engine;
using Presentation::AudioClipName;
using Presentation::SoundsGroupName;

void RewardItemChestAnimationsMonoComponentMoney::PlaySound() {
    RewardItemChestAnimationsMonoComponent::PlaySound(SoundsGroupName::MainGameplay,
                                                      AudioClipName::MainGamePlayMoveCollectCoins);
}

}
