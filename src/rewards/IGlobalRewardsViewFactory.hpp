#pragma once

#include "engine/base/Ref.hpp"
#include "rewards/model/RewardBase.hpp"

#include <string>

namespace engine {
class SceneObject;
}

namespace Rewards {

class RewardViewMonoComponent;

// Shows a reward wherever an offer wants it.
class IGlobalRewardsViewFactory {
public:
    virtual ~IGlobalRewardsViewFactory() = default;
    // The view's id names its size and glow in the table "RewardView.Views"; without a row there it has its
    // template's size. None for rewards that offers don't have, such as crowns.
    virtual engine::Ref<RewardViewMonoComponent> Spawn(SharedReward reward, engine::SceneObject& root,
                                                       const std::string& id) = 0;
};

}
