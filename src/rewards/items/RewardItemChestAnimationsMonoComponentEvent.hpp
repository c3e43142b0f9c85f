#pragma once

#include "rewards/items/RewardItemChestAnimationsMonoComponent.hpp"

namespace Rewards {

// The currency of the running event, to that event's button.
class RewardItemChestAnimationsMonoComponentEvent final : public RewardItemChestAnimationsMonoComponent {
    RewardCounters::Counter FindCounter() const override { return _counters->EventCurrency(); }
    BOOST_DESCRIBE_CLASS(RewardItemChestAnimationsMonoComponentEvent,
                         (RewardItemChestAnimationsMonoComponent), (), (), ())
};

}
