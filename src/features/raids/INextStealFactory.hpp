#pragma once

#include "engine/base/Ref.hpp"
#include "engine/tasks/Cancellation.hpp"
#include "engine/tasks/Task.hpp"

namespace Foundation {
class Actor;
}

namespace engine {
class SceneObject;
}

namespace Features::Raids {

// Makes the button that shows the next victim.
class INextStealFactory {
public:
    virtual ~INextStealFactory() = default;
    virtual engine::Task<> WarmUp(engine::CancellationToken token) = 0;
    virtual engine::Ref<Foundation::Actor> SpawnNextStealButtonForUI(engine::SceneObject& root) = 0;
};

}
