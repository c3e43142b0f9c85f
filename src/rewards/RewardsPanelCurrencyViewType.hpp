#pragma once

#include "engine/reflection/Describe.hpp"

namespace Rewards {

// Whether currencies fly to their counters.
enum class RewardsPanelCurrencyViewType { Show = 0, DontShow = 1 };
BOOST_DESCRIBE_ENUM(RewardsPanelCurrencyViewType, Show, DontShow)

}
