#include "presentation/flights/FlightTarget.hpp"

#include "engine/animation/Motions.hpp"
#include "presentation/components/ParticlePlayer.hpp"

namespace Presentation {

using namespace engine;

FlightTarget& FlightTarget::Of(SceneObject& target) {
    FlightTarget* known = target.Get<FlightTarget>();
    return known ? *known : target.AddComponent<FlightTarget>();
}

void FlightTarget::Pump(float scale) {
    Transform& target = GetTransform();
    if (!_restScale)
        _restScale = target.LocalScale();
    _pump.Kill();
    Sequence pump;
    pump.Append(ScaleTo(target, *_restScale * scale, 0.06))
        .Append(ScaleTo(target, *_restScale, 0.22).SetEase(Ease::OutBack, 2.5f))
        .SetId("FlyingElementsMonoComponent")
        .LinkTo(Holder());
    _pump = pump;
    if (auto* particles = Get<ParticlePlayer>())
        particles->PlayParticle();
}

}
