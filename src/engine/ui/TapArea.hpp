#pragma once

#include "engine/math/Vector.hpp"
#include "engine/scene/Component.hpp"

namespace engine {

// Makes an object of the world, without a canvas, feel taps: a rectangle or a circle about its origin.
// Switched off, it lets them through. The nearer to the camera is hit first.
class TapArea final : public Component {
public:
    Vector2 Size{1, 1};
    Vector2 Offset;
    bool IsCircle = false;

    bool Contains(Vector2 localPoint) const;

private:
    BOOST_DESCRIBE_CLASS(TapArea, (), (Size, Offset, IsCircle), (), ())
};

}
