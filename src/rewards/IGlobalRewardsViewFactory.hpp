#pragma once

#include "engine/base/Ref.hpp"
#include "rewards/model/RewardBase.hpp"

#include <string>

namespace Foundation {
class Actor;
}

namespace engine {
class SceneObject;
}

namespace Rewards {

// Shows a reward wherever an offer wants it.
class IGlobalRewardsViewFactory {
public:
    virtual ~IGlobalRewardsViewFactory() = default;
    // The view's id names its size and glow in the table "RewardView.Views". None when there is no such row.
    virtual engine::Ref<Foundation::Actor> Spawn(SharedReward reward, engine::SceneObject& root,
                                                 const std::string& id) = 0;
};

}
