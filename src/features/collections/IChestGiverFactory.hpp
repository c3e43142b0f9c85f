#pragma once

#include "engine/base/Ref.hpp"
#include "engine/tasks/Cancellation.hpp"
#include "engine/tasks/Task.hpp"
#include "rewards/kinds/MainRewardType.hpp"

namespace Foundation {
class Actor;
}

namespace engine {
class SceneObject;
}

namespace Features::Collections {

// Makes the chests that open on the screen, large and waiting in line.
class IChestGiverFactory {
public:
    virtual ~IChestGiverFactory() = default;
    virtual engine::Ref<Foundation::Actor> MainChestCreate(Rewards::MainRewardType chestType,
                                                           engine::SceneObject& root) = 0;
    virtual engine::Ref<engine::SceneObject> QueueChestCreate(Rewards::MainRewardType chestType,
                                                              engine::SceneObject& root) = 0;
    virtual engine::Task<> WarmUp(engine::CancellationToken token) = 0;
};

}
