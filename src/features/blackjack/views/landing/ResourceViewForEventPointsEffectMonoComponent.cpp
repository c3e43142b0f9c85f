#include "features/blackjack/views/landing/ResourceViewForEventPointsEffectMonoComponent.hpp"

#include "engine/animation/Motions.hpp"

namespace Features::BlackJack {

using namespace engine;

void ResourceViewForEventPointsEffectMonoComponent::PlayPumpIconEffect() {
    Transform& target = Target().GetTransform();
    Tweens::KillOf(target);
    target.SetLocalScale(Vector3::One());
    Sequence pump;
    pump.Append(ScaleTo(target, 1.3f, 0.12).SetEase(Ease::InOutSine))
        .Append(ScaleTo(target, 1, 0.16).SetEase(Ease::InOutSine))
        .LinkTo(Target());
}

}
