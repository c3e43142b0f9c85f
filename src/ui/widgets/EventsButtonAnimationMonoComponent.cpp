#include "ui/widgets/EventsButtonAnimationMonoComponent.hpp"

#include "engine/animation/Motions.hpp"

namespace Ui {

using namespace engine;

Task<> EventsButtonAnimationMonoComponent::PlaySpawnButtonAnimation() {
    Sequence sequence;
    sequence.Append(ScaleTo(*_root, 1.1f, _duration * 0.25).SetFrom({}).SetEase(Ease::InOutSine))
        .Append(ScaleTo(*_root, 1, _duration * 0.15).SetEase(Ease::InOutSine))
        .SetId("Spawn button animation")
        .LinkTo(Holder());
    return sequence.Wait(DestroyToken());
}

Task<> EventsButtonAnimationMonoComponent::PlayDestroyButtonAnimation() {
    Sequence sequence;
    sequence.Append(ScaleTo(*_root, 1.1f, _duration * 0.15).SetEase(Ease::InOutSine))
        .Append(ScaleTo(*_root, 0, _duration * 0.2).SetEase(Ease::InOutSine))
        .SetId("Destroy button animation")
        .LinkTo(Holder());
    return sequence.Wait(DestroyToken());
}

}
