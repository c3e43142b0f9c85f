#pragma once

#include "engine/config/Config.hpp"
#include "rewards/items/GameRewardItemViewConfig.hpp"

namespace Rewards {

// What goes on around one kind of reveal. Several files fill it.
struct RewardAnimationConfig {
    // Whether the other panels make room, and whether the reveal waits until they have.
    bool HideUIAtStart = false;
    bool WaitForUIStart = false;
    bool ShowUIAtEnd = false;
    bool WaitForUIEnd = false;
    // Whether the bet button fades meanwhile.
    bool UseGameViews = false;
    // Whether the views send their currencies to the counters; without that they shrink away.
    bool UseRewardAttractors = false;
    engine::Config<GameRewardItemViewConfig> ItemViewsConfig;
};
BOOST_DESCRIBE_STRUCT(RewardAnimationConfig, (),
                      (HideUIAtStart, WaitForUIStart, ShowUIAtEnd, WaitForUIEnd, UseGameViews,
                       UseRewardAttractors, ItemViewsConfig))

}
