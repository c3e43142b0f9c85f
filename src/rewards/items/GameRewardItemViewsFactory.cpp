#include "rewards/items/GameRewardItemViewsFactory.hpp"

#include "logging/Log.hpp"

namespace Rewards {

using namespace engine;

RewardItemViews GameRewardItemViewsFactory::SpawnItemViews(const RewardsList& rewardBases,
                                                           SceneObject& root) const {
    RewardItemViews views;
    for (const SharedReward& reward : rewardBases)
        Spawn(reward, root, views);
    return views;
}

void GameRewardItemViewsFactory::Spawn(const SharedReward& reward, SceneObject& root,
                                       RewardItemViews& views) const {
    if (const auto* bundle = dynamic_cast<const BundleReward*>(reward.get())) {
        for (const SharedReward& inner : bundle->Rewards)
            Spawn(inner, root, views);
        return;
    }
    const TemplateHandle* viewTemplate = _config->Resolve(reward);
    if (!viewTemplate)
        return Log::Rewards::Error("There is no view for {}, it is given unseen",
                                   reward ? reward->Class().Name : "none");
    auto& view = viewTemplate->Instantiate<RewardViewMonoComponent>(root);
    view.Initialize(reward);
    views.emplace_back(view);
}

}
