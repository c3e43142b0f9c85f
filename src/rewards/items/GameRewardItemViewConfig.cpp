#include "rewards/items/GameRewardItemViewConfig.hpp"

#include "rewards/model/RewardClasses.hpp"
#include "rewards/views/IsAnyOf.hpp"

namespace Rewards {

const engine::TemplateHandle* GameRewardItemViewConfig::Resolve(const SharedReward& reward) const {
    if (IsAnyOf<MoneyReward>(reward))
        return &MoneyRewardViewContainer;
    if (IsAnyOf<EventReward, FoldReward, CrownReward, ShieldsReward, HunterLeagueReward,
                AchievementMedalReward>(reward))
        return &EventRewardViewContainer;
    if (IsAnyOf<EnergyReward>(reward))
        return &EnergyRewardViewContainer;
    if (IsAnyOf<ChestReward>(reward))
        return &ChestRewardViewContainer;
    if (IsAnyOf<CardReward>(reward))
        return &CardRewardViewContainer;
    if (IsAnyOf<BoosterReward>(reward))
        return &BoosterRewardViewContainer;
    if (RewardClasses::IsAdded(reward))
        return &EventRewardViewContainer;
    return nullptr;
}

}
