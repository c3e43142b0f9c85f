#include "features/plinko/board/PlinkoHitAnimationMonoComponent.hpp"

#include "engine/animation/Motions.hpp"
#include "features/plinko/board/IPlinkoBonusReward.hpp"

namespace Features::Plinko {

using namespace engine;

void PlinkoHitAnimationMonoComponent::PlayHitAnimation() {
    if (const auto* bonus = Get<IPlinkoBonusReward>(); bonus && bonus->IsActive())
        return;
    if (_hitParticle)
        _hitParticle->Play();
    _seq.Kill(Killing::Complete);
    _hitPumpTransform->SetLocalScale(Vector3::All(_startScale));
    Sequence pumps;
    for (const PlinkoPump& pump : _pumps)
        pumps.Append(ScaleTo(*_hitPumpTransform, pump.Scale, double(pump.Seconds)).SetEase(Ease::InOutSine));
    pumps.LinkTo(*this);
    _seq = pumps;
}

}
