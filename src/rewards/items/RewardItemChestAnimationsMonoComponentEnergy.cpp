#include "rewards/items/RewardItemChestAnimationsMonoComponentEnergy.hpp"

namespace Rewards {

using namespace engine;
using Presentation::AudioClipName;
using Presentation::SoundsGroupName;

void RewardItemChestAnimationsMonoComponentEnergy::PlaySound() {
    RewardItemChestAnimationsMonoComponent::PlaySound(SoundsGroupName::MainGameplay,
                                                      AudioClipName::MainGamePlayMoveCollectEnergy);
}

}
