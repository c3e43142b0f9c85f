#pragma once

#include "engine/physics/PhysicsBody.hpp"

#include <memory>

namespace engine {

// Lets the bodies below its object fall among the colliders there. It moves in fixed steps, so the same start
// gives the same fall, whatever the frames are.
class PhysicsWorld final : public Component {
public:
    static constexpr double StepSeconds = 1.0 / 120;

    PhysicsWorld();
    ~PhysicsWorld() override;

    // After each step, when all touches were told.
    Event<> Stepped;

    void Step();
    void OnUpdate() override;

private:
    friend class PhysicsBody;
    struct Simulation;

    b2Body* Add(PhysicsBody& body, const BodySettings& settings);
    void Remove(PhysicsBody& body);
    void Build();
    void TellTouches();
    // Between the last two steps, so that bodies move evenly.
    void Show(float share);

    Vector2 _gravity{0, -9.81f};
    std::unique_ptr<Simulation> _simulation;
    double _owed = 0; // seconds that no step has covered yet

    BOOST_DESCRIBE_CLASS(PhysicsWorld, (), (), (), (_gravity))
};

}
