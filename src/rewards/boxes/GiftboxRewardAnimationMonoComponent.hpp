/*
 * A box animation with no delay, so rewards may come out as soon as the opening clip has been
 * started.
 */
#pragma once

#include "rewards/boxes/RewardAnimationMonoComponent.hpp"

namespace Rewards {

class GiftboxRewardAnimationMonoComponent final : public RewardAnimationMonoComponent {
public:
    GiftboxRewardAnimationMonoComponent() : RewardAnimationMonoComponent(0) {}

private:
    BOOST_DESCRIBE_CLASS(GiftboxRewardAnimationMonoComponent, (RewardAnimationMonoComponent), (), (), ())
};

}
