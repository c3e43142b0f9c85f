#pragma once

#include "rewards/items/RewardItemChestAnimationsMonoComponent.hpp"

namespace Rewards {

class RewardItemChestAnimationsMonoComponentMoney final : public RewardItemChestAnimationsMonoComponent {
    RewardCounters::Counter FindCounter() const override { return _counters->Money(); }
    void PlaySound() override;
    BOOST_DESCRIBE_CLASS(RewardItemChestAnimationsMonoComponentMoney,
                         (RewardItemChestAnimationsMonoComponent), (), (), ())
};

}
