#pragma once

#include "engine/physics/PhysicsWorld.hpp"
#include "markov/chains/PlinkoChain.hpp"

namespace Features::Plinko {

// How a ball moves. It falls freely; only at each touch the side that was decided for it draws it a little,
// and bumpers push it away.
class PlinkoBallMotion final : public engine::Component {
public:
    // It lay still for too long, and was pushed.
    engine::Event<> Rested;

    void Launch();
    bool IsFalling() const { return Body().IsFalling(); }
    void Stop();
    engine::PhysicsBody& Body() const { return *Get<engine::PhysicsBody>(); }

    // At each touch of something solid, before anything else comes of it.
    void MagnetForce(Markov::PlinkoBallDirectionMagnet direction);
    void PushFrom(const engine::SceneObject& bumper, float power);
    void Spin();

private:
    // A ball that came to rest on something is pushed off it.
    void WatchForRest();

    engine::BodySettings _body;
    float _startPush = 1;
    float _startSway = 0; // to either side at most, so that no two balls fall alike
    int _countCollisions = 0;
    engine::Vector3 _restPlace;
    int _restSteps = 0;
    engine::Subscription _steps;

    BOOST_DESCRIBE_CLASS(PlinkoBallMotion, (), (), (), (_body, _startPush, _startSway))
};

}
