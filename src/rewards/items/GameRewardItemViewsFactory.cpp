#include "rewards/items/GameRewardItemViewsFactory.hpp"

#include "logging/Log.hpp"

#include <algorithm>

namespace Rewards {

using namespace engine;

RewardItemViews GameRewardItemViewsFactory::SpawnItemViews(const RewardsList& rewardBases,
                                                           SceneObject& root) const {
    RewardItemViews views;
    for (const SharedReward& reward : rewardBases)
        Spawn(reward, root, views);
    return views;
}

bool GameRewardItemViewsFactory::HasViewFor(const RewardsList& rewardBases) const {
    return std::ranges::any_of(rewardBases, [this](const SharedReward& reward) {
        const auto* bundle = dynamic_cast<const BundleReward*>(reward.get());
        return bundle ? HasViewFor(bundle->Rewards) : _config->Resolve(reward) != nullptr;
    });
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
    if (viewTemplate == &_config->EventRewardViewContainer)
        view.InitializeWithIcon(reward);
    else
        view.Initialize(reward);
    views.emplace_back(view);
}

}
