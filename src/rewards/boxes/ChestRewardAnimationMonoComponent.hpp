/*
 * A box animation that lets rewards come out 0.55 seconds after the opening clip starts; its base
 * does the rest.
 */
#pragma once

#include "rewards/boxes/RewardAnimationMonoComponent.hpp"

namespace Rewards {

class ChestRewardAnimationMonoComponent final : public RewardAnimationMonoComponent {
public:
    ChestRewardAnimationMonoComponent() : RewardAnimationMonoComponent(0.55f) {}

private:
    BOOST_DESCRIBE_CLASS(ChestRewardAnimationMonoComponent, (RewardAnimationMonoComponent), (), (), ())
};

}
