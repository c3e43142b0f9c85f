#pragma once

#include "engine/animation/Tween.hpp"

namespace Rewards {

// Where something that comes out of a box is to lie in the world. It is asked in each frame of the flight,
// since the window can change its shape meanwhile.
using Place = std::function<engine::Vector3()>;
using Places = std::vector<Place>;

}
