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
    _pump.Kill();
    const auto swell = [this](float swelling, double seconds) {
        return ChangeOf<float, FlightTarget>(
            *this, [](const FlightTarget& target) { return target._swelling; },
            [](FlightTarget& target, const float& value) { target.SetSwelling(value); }, swelling, seconds);
    };
    Sequence pump;
    pump.Append(swell(scale, 0.06))
        .Append(swell(1, 0.22).SetEase(Ease::OutBack, 2.5f))
        .SetId("FlyingElementsMonoComponent")
        .LinkTo(Holder());
    _pump = pump;
    if (auto* particles = Get<ParticlePlayer>())
        particles->PlayParticle();
}

void FlightTarget::SetSwelling(float swelling) {
    if (GetTransform().LocalScale() != _swollenScale)
        _restScale = GetTransform().LocalScale();
    _swelling = swelling;
    _swollenScale = _restScale * swelling;
    GetTransform().SetLocalScale(_swollenScale);
}

}
