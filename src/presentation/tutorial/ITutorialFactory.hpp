#pragma once

#include "engine/tasks/Task.hpp"
#include "foundation/scene/Actor.hpp"

namespace Presentation {

// Makes the hands that point at what the player should tap. Each belongs to whoever asked for it.
class ITutorialFactory {
public:
    virtual ~ITutorialFactory() = default;
    virtual engine::Task<> WarmUp(engine::CancellationToken token) = 0;
    virtual Foundation::Actor& SpawnHand(engine::SceneObject& root) = 0;
    virtual Foundation::Actor& SpawnRealHand(engine::SceneObject& root) = 0;
};

}
