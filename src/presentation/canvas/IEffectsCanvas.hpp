#pragma once

#include "engine/scene/SceneObject.hpp"

namespace Presentation {

// Where icons fly and texts float, whatever panels are open. Whoever makes the game's canvas binds it.
class IEffectsCanvas {
public:
    virtual ~IEffectsCanvas() = default;
    // Its last child lies on top of everything.
    virtual engine::SceneObject& UIRoot() const = 0;
};

}
