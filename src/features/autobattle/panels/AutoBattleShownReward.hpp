#pragma once

#include "engine/scene/Transform.hpp"
#include "rewards/model/RewardBase.hpp"

namespace Features::AutoBattle {

// A reward, and where the player sees it.
struct AutoBattleShownReward {
    Rewards::SharedReward Reward;
    engine::Ref<engine::Transform> Place;
};

}
