#pragma once

#include "engine/base/Event.hpp"
#include "engine/physics/Collider.hpp"

class b2Body;

namespace engine {

class PhysicsWorld;

struct BodySettings {
    float Radius = 0.5f;
    float Mass = 1;
    float GravityScale = 1;
    float Bounciness = 0;
    float Friction = 0.4f;
};
BOOST_DESCRIBE_STRUCT(BodySettings, (), (Radius, Mass, GravityScale, Bounciness, Friction))

// A round thing that falls and bounces. It lies directly below the object of its PhysicsWorld, and takes part
// from Launch on for as long as it is enabled.
class PhysicsBody final : public Component {
public:
    // Raised after the step in which they touched, once for each new touch.
    Event<Collider&> Collided;
    // The same for triggers.
    Event<Collider&> Entered;

    void Launch(const BodySettings& settings);
    bool IsFalling() const { return _body != nullptr; }

    // Units a second. These need a launched body.
    Vector2 Velocity() const;
    void SetVelocity(Vector2 velocity);
    void Push(Vector2 impulse);
    // Degrees a second, against the clock.
    void SetSpin(float degrees);

    void OnDisabled() override;

private:
    friend class PhysicsWorld;

    Ref<PhysicsWorld> _world;
    b2Body* _body = nullptr;
    Vector2 _lastPlace; // one step ago
};

}
