#pragma once

#include "engine/animation/Tween.hpp"
#include "engine/particles/ParticleSystem.hpp"
#include "features/plinko/board/IPlinkoHitAnimationComponent.hpp"

namespace Features::Plinko {

struct PlinkoPump {
    float Scale = 1;
    float Seconds = 0.1f;
};
BOOST_DESCRIBE_STRUCT(PlinkoPump, (), (Scale, Seconds))

// Something on the board shrinks and swells when the ball hits it.
class PlinkoHitAnimationMonoComponent final : public engine::Component, public IPlinkoHitAnimationComponent {
public:
    // Not while the bonus of its object runs, which has a look of its own.
    void PlayHitAnimation() override;

private:
    engine::Ref<engine::Transform> _hitPumpTransform;
    engine::Ref<engine::ParticleSystem> _hitParticle;
    float _startScale = 0.8f;
    std::vector<PlinkoPump> _pumps;
    engine::Tween _seq;

    BOOST_DESCRIBE_CLASS(PlinkoHitAnimationMonoComponent, (), (), (),
                         (_hitPumpTransform, _hitParticle, _startScale, _pumps))
};

}
