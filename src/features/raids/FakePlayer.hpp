#pragma once

#include "engine/drawing/Sprite.hpp"
#include "engine/reflection/Describe.hpp"

#include <string>

namespace Features::Raids {

// An opponent made on this device. The local player is described in the same way.
struct FakePlayer {
    // Filled from the index when it is shown; never stored.
    engine::SpriteHandle Icon;
    int IconIndex = 0;
    std::string Name;
};
BOOST_DESCRIBE_STRUCT(FakePlayer, (), (IconIndex, Name))

}
