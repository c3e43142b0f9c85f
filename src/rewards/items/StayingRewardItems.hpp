#pragma once

#include "presentation/sounds/AudioClipName.hpp"
#include "rewards/items/RewardItemChestGiverAnimationsMonoComponent.hpp"

namespace Rewards {

// The rewards of an opened chest, which vanish where they stand.

class RewardItemChestGiverAnimationsMonoComponentMoney final
    : public RewardItemChestGiverAnimationsMonoComponent {
public:
    RewardItemChestGiverAnimationsMonoComponentMoney()
        : RewardItemChestGiverAnimationsMonoComponent(
              Presentation::AudioClipName::MainGamePlayMoveCollectCoins, 0.3f) {}

private:
    BOOST_DESCRIBE_CLASS(RewardItemChestGiverAnimationsMonoComponentMoney,
                         (RewardItemChestGiverAnimationsMonoComponent), (), (), ())
};

class RewardItemChestGiverAnimationsMonoComponentEnergy final
    : public RewardItemChestGiverAnimationsMonoComponent {
public:
    RewardItemChestGiverAnimationsMonoComponentEnergy()
        : RewardItemChestGiverAnimationsMonoComponent(
              Presentation::AudioClipName::MainGamePlayMoveCollectEnergy, 0.5f) {}

private:
    BOOST_DESCRIBE_CLASS(RewardItemChestGiverAnimationsMonoComponentEnergy,
                         (RewardItemChestGiverAnimationsMonoComponent), (), (), ())
};

}
