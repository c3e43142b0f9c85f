#pragma once

#include "engine/particles/ParticleSystem.hpp"
#include "features/plinko/board/PlinkoBallMotion.hpp"
#include "presentation/sounds/ISoundsService.hpp"

namespace Features::Plinko {

// The ball in play: what comes of its touches.
class PlinkoBallCollisionDetector final : public engine::Component {
public:
    // It has touched a bumper, for so many tickets.
    engine::Event<int, engine::Transform&> Bumped;
    // Raised once, when what it fell into has given its tickets.
    engine::Event<> Landed;

    void Launch();
    bool IsFalling() const { return _motion->IsFalling(); }
    // What the physics tell, each after its step.
    void Collide(engine::SceneObject& other);
    void Enter(engine::SceneObject& other);
    // Leaves the board at once; its trail fades after it.
    void DestroyBall();

private:
    engine::Task<> FadeAway();

    engine::Ref<PlinkoBallMotion> _motion;
    engine::Ref<engine::SceneObject> _ballViewObject;
    engine::Ref<engine::ParticleSystem> _trail;
    engine::Subscriptions _subscriptions;
    engine::Inject<Markov::PlinkoProcessData> _plinkoProcessData;
    engine::Inject<Presentation::ISoundsService> _soundsService;

    BOOST_DESCRIBE_CLASS(PlinkoBallCollisionDetector, (), (), (), (_motion, _ballViewObject, _trail))
};

}
