#pragma once

#include "engine/base/Ref.hpp"
#include "engine/drawing/Sprite.hpp"
#include "engine/tasks/Cancellation.hpp"
#include "engine/tasks/Task.hpp"
#include "features/boosters/kinds/BoosterType.hpp"
#include "features/collections/ChestHintType.hpp"
#include "rewards/kinds/MainRewardType.hpp"

#include <string>

namespace Foundation {
class Actor;
}

namespace engine {
class SceneObject;
}

namespace Features::Collections {

// Makes the small windows that tell what is in a chest or what a booster does.
class IHintFactory {
public:
    virtual ~IHintFactory() = default;
    virtual engine::Task<> WarmUp(engine::CancellationToken token) = 0;
    virtual engine::Ref<Foundation::Actor> CreateHint(ChestHintType chestHintType,
                                                      engine::SceneObject& panel) = 0;
    virtual engine::Ref<Foundation::Actor> CreateBoosterHint(Features::Boosters::BoosterType boosterType,
                                                             engine::SceneObject& panel) = 0;
    virtual engine::Ref<Foundation::Actor> CreateScoreHint(ChestHintType chestHintType,
                                                           engine::SceneObject& panel,
                                                           engine::SpriteHandle icon,
                                                           const std::string& hintText) = 0;
    virtual engine::Ref<Foundation::Actor> CreateRewardView(Rewards::MainRewardType rewardType,
                                                            engine::SceneObject& group) = 0;
    virtual engine::Ref<Foundation::Actor> CreateRewardView(Features::Boosters::BoosterType boosterType,
                                                            engine::SceneObject& group) = 0;
};

}
