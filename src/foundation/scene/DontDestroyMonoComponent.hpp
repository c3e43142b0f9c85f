#pragma once

#include "engine/scene/SceneObject.hpp"

namespace Foundation {

// Keeps its object when the scene that brought it is unloaded.
class DontDestroyMonoComponent final : public engine::Component {
public:
    void OnStarted() override { Holder().OutliveScene(); }
};

}
