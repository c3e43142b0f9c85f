#pragma once

#include "engine/math/Vector.hpp"
#include "engine/scene/Component.hpp"

namespace engine {

// Shows of everything below it only what lies in its rectangle.
class ClipMask final : public Component {
public:
    // How far inwards from the edges things fade in, across and down.
    Vector2 Softness;

private:
    BOOST_DESCRIBE_CLASS(ClipMask, (), (Softness), (), ())
};

}
