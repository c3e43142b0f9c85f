#pragma once

#include "engine/config/Config.hpp"
#include "rewards/items/GameRewardItemViewConfig.hpp"
#include "rewards/views/RewardViewMonoComponent.hpp"

namespace Rewards {

using RewardItemViews = std::vector<engine::Ref<RewardViewMonoComponent>>;

// Makes the views of a reveal, one for each reward.
class GameRewardItemViewsFactory final : public engine::Object {
public:
    // The views that it makes from now on.
    void Construct(engine::Config<GameRewardItemViewConfig> configItemViewsConfig) {
        _config = std::move(configItemViewsConfig);
    }
    // In the order of the rewards; a bundle is shown as what is in it. What has no view, such as the way into
    // another mode, is left out with a line in the log.
    RewardItemViews SpawnItemViews(const RewardsList& rewardBases, engine::SceneObject& root) const;

    // Whether any of them can be shown.
    bool HasViewFor(const RewardsList& rewardBases) const;

private:
    void Spawn(const SharedReward& reward, engine::SceneObject& root, RewardItemViews& views) const;

    engine::Config<GameRewardItemViewConfig> _config;
};

}
