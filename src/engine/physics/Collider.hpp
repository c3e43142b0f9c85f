#pragma once

#include "engine/math/Vector.hpp"
#include "engine/scene/SceneObject.hpp"

#include <vector>

namespace engine {

// Something that a PhysicsBody hits, below a PhysicsWorld. It stays where it was when the first body fell.
class Collider final : public Component {
public:
    // About the object's place; 0 for a shape with corners.
    float Radius = 0;
    // The corners of a convex area, eight at most, or of a closed line of any shape.
    std::vector<Vector2> Corners;
    // Only the line is solid: what it surrounds is free.
    bool IsHollow = false;
    // Bodies pass through it, and hear of it.
    bool IsTrigger = false;
    // Of the speed at which a body arrives, what it leaves with: the larger one of the two counts.
    float Bounciness = 0;
    float Friction = 0.4f;

private:
    BOOST_DESCRIBE_CLASS(Collider, (), (Radius, Corners, IsHollow, IsTrigger, Bounciness, Friction), (), ())
};

}
