/*
 * Passes calls on to a Box2D body that the PhysicsWorld creates in Launch and destroys in
 * OnDisabled.
 */
#include "engine/physics/PhysicsBody.hpp"

#include "engine/math/Rotation.hpp"
#include "engine/physics/PhysicsWorld.hpp"

#include <box2d/box2d.h>
#include <numbers>

namespace engine {

void PhysicsBody::Launch(const BodySettings& settings) {
    auto* world = Holder().Parent()->Get<PhysicsWorld>();
    if (!world)
        throw std::logic_error(Holder().Path() + " lies below no PhysicsWorld");
    // A second launch gives the earlier body back first, or it would stay in the simulation.
    OnDisabled();
    _world = *world;
    _body = world->Add(*this, settings);
}

void PhysicsBody::OnDisabled() {
    // Remove still needs _body, so the pointer is cleared afterwards. Without a world there is
    // nothing to remove it from.
    if (_body && _world)
        _world->Remove(*this);
    _body = nullptr;
}

Vector2 PhysicsBody::Velocity() const {
    const b2Vec2 velocity = _body->GetLinearVelocity();
    return {velocity.x, velocity.y};
}

void PhysicsBody::SetVelocity(Vector2 velocity) { _body->SetLinearVelocity({velocity.x, velocity.y}); }
void PhysicsBody::Push(Vector2 impulse) { _body->ApplyLinearImpulseToCenter({impulse.x, impulse.y}, true); }
void PhysicsBody::SetSpin(float degrees) {
    _body->SetAngularVelocity(degrees * std::numbers::pi_v<float> / 180);
}

}
