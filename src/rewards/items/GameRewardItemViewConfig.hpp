#pragma once

#include "engine/templates/Templates.hpp"
#include "rewards/model/RewardBase.hpp"

namespace Rewards {

// The views of rewards in one kind of reveal. Several files fill it.
struct GameRewardItemViewConfig {
    engine::TemplateHandle MoneyRewardViewContainer, EnergyRewardViewContainer;
    // For all currencies that have a picture of their own.
    engine::TemplateHandle EventRewardViewContainer;
    engine::TemplateHandle ChestRewardViewContainer, CardRewardViewContainer, BoosterRewardViewContainer;

    // None for a reward that has no view.
    const engine::TemplateHandle* Resolve(const SharedReward& reward) const;
};
BOOST_DESCRIBE_STRUCT(GameRewardItemViewConfig, (),
                      (MoneyRewardViewContainer, EnergyRewardViewContainer, EventRewardViewContainer,
                       ChestRewardViewContainer, CardRewardViewContainer, BoosterRewardViewContainer))

}
