#pragma once

#include "features/hints/BoosterHintCallerMonoComponent.hpp"
#include "features/hints/ChestHintCallerMonoComponent.hpp"
#include "rewards/views/RewardViewMonoComponent.hpp"

namespace Features::Hints {

// Shows a reward of any class; a touch on a chest tells what may be in it, on a booster what it does.
inline void ShowRewardWithHint(Rewards::RewardViewMonoComponent& view, const Rewards::SharedReward& reward) {
    if (dynamic_cast<const Rewards::ChestReward*>(reward.get()) && !view.Get<IChestHintCaller>())
        view.Holder().AddComponent<ChestHintCallerMonoComponent>();
    if (dynamic_cast<const Rewards::BoosterReward*>(reward.get()) && !view.Get<IBoosterHintCaller>())
        view.Holder().AddComponent<BoosterHintCallerMonoComponent>();
    view.InitializeWithIcon(reward);
}

}
