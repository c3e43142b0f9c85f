#pragma once

#include "engine/base/Ref.hpp"

namespace Foundation {
class Actor;
}

namespace Features::Progression {

// What the achievements have on the screen.
class IAchievementsRuntimeService {
public:
    virtual ~IAchievementsRuntimeService() = default;
    // The event's button; none while it is not shown.
    virtual engine::Ref<Foundation::Actor>& Button() = 0;
};

}
