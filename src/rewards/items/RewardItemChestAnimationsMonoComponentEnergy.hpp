#pragma once

#include "rewards/items/RewardItemChestAnimationsMonoComponent.hpp"

namespace Rewards {

class RewardItemChestAnimationsMonoComponentEnergy final : public RewardItemChestAnimationsMonoComponent {
public:
    RewardItemChestAnimationsMonoComponentEnergy() { _sparkleSeconds = 0.5f; }

private:
    RewardCounters::Counter FindCounter() const override { return _counters->Energy(); }
    void PlaySound() override;
    BOOST_DESCRIBE_CLASS(RewardItemChestAnimationsMonoComponentEnergy,
                         (RewardItemChestAnimationsMonoComponent), (), (), ())
};

}
