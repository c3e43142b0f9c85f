#pragma once

#include "engine/scene/Transform.hpp"

namespace Presentation {

// The counter that crowns fly to.
class ICrownsCounter {
public:
    virtual ~ICrownsCounter() = default;
    virtual engine::Transform& FlyEffectRoot() = 0;
    virtual engine::Transform& Icon() = 0;
};

}
