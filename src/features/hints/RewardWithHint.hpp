#pragma once

#include "features/hints/ChestHintCallerMonoComponent.hpp"
#include "rewards/views/RewardViewMonoComponent.hpp"

namespace Features::Hints {

// Shows a reward of any class; a touch on a chest tells what may be in it.
inline void ShowRewardWithHint(Rewards::RewardViewMonoComponent& view, const Rewards::SharedReward& reward) {
    if (dynamic_cast<const Rewards::ChestReward*>(reward.get()) && !view.Get<IChestHintCaller>())
        view.Holder().AddComponent<ChestHintCallerMonoComponent>();
    view.InitializeWithIcon(reward);
}

}
