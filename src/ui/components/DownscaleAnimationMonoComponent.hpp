#pragma once

#include "engine/scene/SceneObject.hpp"
#include "engine/tasks/Task.hpp"

namespace Ui {

// Lets its object shrink away.
class DownscaleAnimationMonoComponent final : public engine::Component {
public:
    engine::Task<> PlayAnimation(float delay);
};

}
