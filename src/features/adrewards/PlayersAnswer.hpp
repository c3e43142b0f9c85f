#pragma once

#include "features/adrewards/RewardForAdsPanel.hpp"

namespace Features::AdRewards {

// True when the player takes what the panel offers, false when he closes it. Only his first tap counts.
engine::Task<bool> WaitForInput(engine::Ref<RewardForAdsPanel> panel, engine::CancellationToken token);

}
