/*
 * Simulates round bodies with Box2D in the space of this object and copies the result to their
 * transforms. The first body added builds the simulation from the colliders below. OnUpdate turns
 * frame time into fixed steps, and each step moves the bodies, shows them, tells the queued
 * touches and raises Stepped, in this order.
 */
#include "engine/physics/PhysicsWorld.hpp"

#include "engine/tasks/Pace.hpp"

#include <algorithm>
#include <box2d/box2d.h>
#include <numbers>

namespace engine {

namespace {

constexpr int velocityIterations = 8, positionIterations = 3;
// After a long frame the bodies wait rather than that the game hangs.
constexpr double longestFrame = 0.25;

Vector2 PlaceOf(const b2Body& body) { return {body.GetPosition().x, body.GetPosition().y}; }

// Held as Refs, since a listener told earlier may have removed either one; TellTouches tests both
// again.
struct Touch {
    Ref<PhysicsBody> Body;
    Ref<Collider> Other;
};

}

// Touches are queued in the step and told after it: a body can't be moved or removed before.
struct PhysicsWorld::Simulation final : b2ContactListener {
    b2World World;
    // One resting body carries the shapes of all colliders. Its user data stays 0, which tells it
    // from a PhysicsBody in BeginContact.
    b2Body* Ground;
    std::vector<Ref<Collider>> Colliders; // named by their place here, from 1 on
    std::vector<PhysicsBody*> Bodies;
    std::vector<Touch> Touches;

    explicit Simulation(Vector2 gravity) : World({gravity.x, gravity.y}) {
        const b2BodyDef atRest;
        Ground = World.CreateBody(&atRest);
        World.SetContactListener(this);
    }
    void Add(Collider& collider, const Matrix4& place);
    void BeginContact(b2Contact* contact) override;
};

PhysicsWorld::PhysicsWorld() = default;
PhysicsWorld::~PhysicsWorld() = default;

void PhysicsWorld::Simulation::Add(Collider& collider, const Matrix4& place) {
    b2FixtureDef fixture;
    fixture.isSensor = collider.IsTrigger;
    fixture.restitution = collider.Bounciness;
    fixture.friction = collider.Friction;
    Colliders.emplace_back(collider);
    // Taken after the collider was added, so the first one gets 1. The fixtures of bodies keep 0,
    // which means no collider.
    fixture.userData.pointer = Colliders.size();
    const auto add = [&](const b2Shape& shape) {
        fixture.shape = &shape;
        Ground->CreateFixture(&fixture);
    };
    const auto point = [&place](Vector2 corner) {
        const Vector3 moved = place.Point(Vector3(corner));
        return b2Vec2(moved.x, moved.y);
    };

    std::vector<b2Vec2> corners;
    std::ranges::transform(collider.Corners, std::back_inserter(corners), point);
    if (collider.Radius > 0) {
        b2CircleShape circle;
        circle.m_p = point({});
        // Measures the transformed radius, so an object scaled by 2 gets a circle twice as large.
        // Under uneven scale the x axis decides.
        circle.m_radius = (point({collider.Radius, 0}) - circle.m_p).Length();
        add(circle);
    } else if (collider.IsHollow) {
        for (std::size_t corner = 0; corner < corners.size(); ++corner) {
            b2EdgeShape edge;
            // The remainder closes the line: of four corners, the last edge joins corner 3 to
            // corner 0.
            edge.SetTwoSided(corners[corner], corners[(corner + 1) % corners.size()]);
            add(edge);
        }
    } else {
        b2PolygonShape area;
        area.Set(corners.data(), int(corners.size()));
        add(area);
    }
}

void PhysicsWorld::Simulation::BeginContact(b2Contact* contact) {
    // Either fixture may be the body's, so both orders are tried. When two bodies touch, neither
    // side has a collider and nothing is queued.
    for (const auto& [one, other] : {std::pair(contact->GetFixtureA(), contact->GetFixtureB()),
                                     std::pair(contact->GetFixtureB(), contact->GetFixtureA())}) {
        auto* body = reinterpret_cast<PhysicsBody*>(one->GetBody()->GetUserData().pointer);
        if (const auto collider = other->GetUserData().pointer; body && collider)
            Touches.push_back({*body, Colliders[collider - 1]});
    }
}

void PhysicsWorld::Build() {
    _simulation = std::make_unique<Simulation>(_gravity);
    const Matrix4 toHere = GetTransform().ToLocal();
    for (Collider* collider : Holder().GetAllInChildren<Collider>())
        _simulation->Add(*collider, toHere * collider->GetTransform().ToWorld());
}

b2Body* PhysicsWorld::Add(PhysicsBody& body, const BodySettings& settings) {
    if (!_simulation)
        Build();
    // The local position serves as the place in the simulation because the body lies directly
    // below this object.
    const Vector3 place = body.GetTransform().LocalPosition();
    b2BodyDef definition;
    definition.type = b2_dynamicBody;
    definition.position = {place.x, place.y};
    definition.angle = body.GetTransform().LocalAngles().z * std::numbers::pi_v<float> / 180;
    definition.gravityScale = settings.GravityScale;
    // Bullets are checked along their whole way, so that fast bodies don't pass through one
    // another between steps.
    definition.bullet = true;
    definition.allowSleep = false;
    definition.userData.pointer = reinterpret_cast<std::uintptr_t>(&body);
    b2Body* added = _simulation->World.CreateBody(&definition);
    b2CircleShape circle;
    circle.m_radius = settings.Radius;
    b2FixtureDef fixture;
    fixture.shape = &circle;
    fixture.restitution = settings.Bounciness;
    fixture.restitutionThreshold = 0.2f;
    fixture.friction = settings.Friction;
    // Box2D derives mass from density and area. A mass of 1 at radius 0.5 has an area of about
    // 0.785 and needs a density of about 1.27.
    fixture.density = settings.Mass / (std::numbers::pi_v<float> * settings.Radius * settings.Radius);
    added->CreateFixture(&fixture);
    // Without this, Show would mix from an old place until the first step.
    body._lastPlace = place.XY();
    _simulation->Bodies.push_back(&body);
    return added;
}

void PhysicsWorld::Remove(PhysicsBody& body) {
    std::erase(_simulation->Bodies, &body);
    _simulation->World.DestroyBody(body._body);
}

void PhysicsWorld::Step() {
    // OnUpdate still counts this step off, so a body launched later doesn't catch up on time
    // before the simulation existed.
    if (!_simulation)
        return;
    for (PhysicsBody* body : _simulation->Bodies)
        body->_lastPlace = PlaceOf(*body->_body);
    _simulation->World.Step(float(StepSeconds), velocityIterations, positionIterations);
    // Listeners find the bodies where this step left them, not between two steps.
    Show(1);
    TellTouches();
    Stepped.Raise();
}

void PhysicsWorld::TellTouches() {
    // The queue is emptied before anyone is told, so nothing that a listener does can disturb this
    // loop.
    for (const Touch& touch : std::exchange(_simulation->Touches, {})) {
        if (!touch.Body || !touch.Body->IsFalling() || !touch.Other)
            continue;
        if (touch.Other->IsTrigger)
            touch.Body->Entered.Raise(*touch.Other);
        else
            touch.Body->Collided.Raise(*touch.Other);
    }
}

void PhysicsWorld::OnUpdate() {
    // A frame of 1/60 s at speed 1 makes two steps. What is less than a step stays in _owed for
    // the next frame.
    _owed += std::min(FrameLoop::Current().DeltaTime(), longestFrame) * Pace::Current().Speed();
    for (; _owed >= StepSeconds; _owed -= StepSeconds)
        Step();
    if (_simulation)
        Show(float(_owed / StepSeconds));
}

void PhysicsWorld::Show(float share) {
    for (PhysicsBody* body : _simulation->Bodies) {
        Transform& transform = body->GetTransform();
        // Position is mixed and keeps its z; the angle below is the latest step's, unmixed.
        transform.SetLocalPosition(
            Vector3(Mix(body->_lastPlace, PlaceOf(*body->_body), share), transform.LocalPosition().z));
        transform.SetLocalAngles({0, 0, body->_body->GetAngle() * 180 / std::numbers::pi_v<float>});
    }
}

}
