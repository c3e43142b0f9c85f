#include "rewards/items/Vanishing.hpp"

#include "engine/ui/Fades.hpp"

namespace Rewards {

using namespace engine;

Task<> Vanishing::Play(CanvasGroup& group, double seconds, CancellationToken token) {
    Sequence vanishing;
    vanishing.Append(FadeTo(group, 0, seconds).SetEase(Ease::InOutSine))
        .Join(ScaleTo(group.GetTransform(), 0.2f, seconds).SetEase(Ease::InOutSine))
        .SetId("Reward vanishes " + group.Holder().Name())
        .LinkTo(group);
    return vanishing.Wait(std::move(token));
}

void Vanishing::Undo(CanvasGroup& group) {
    group.Alpha = 1;
    group.GetTransform().SetLocalScale(Vector3::One());
}

}
