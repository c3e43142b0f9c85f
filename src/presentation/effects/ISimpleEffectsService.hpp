#pragma once

#include "engine/scene/SceneObject.hpp"
#include "engine/tasks/Task.hpp"

namespace Presentation {

// Leaves behind what stays: its copies belong to whoever asks for them.
class ISimpleEffectsService {
public:
    virtual ~ISimpleEffectsService() = default;
    virtual engine::Task<> Warmup(engine::CancellationToken token) = 0;
    // What is left of a destroyed building.
    virtual engine::SceneObject& GetPileOfAsh(engine::SceneObject& root) = 0;
};

}
