#include "features/hunt/DuckActor.hpp"

#include "engine/animation/Motions.hpp"
#include "engine/tasks/Pace.hpp"
#include "engine/tasks/Together.hpp"
#include "foundation/math/RandomExtensions.hpp"

namespace Features::Hunt {

using namespace engine;
using Foundation::RandomExtensions;

void DuckActor::OnStarted() {
    const float lift = RandomExtensions::GetRandom(10.f, 24.f);
    const double seconds = RandomExtensions::GetRandom(0.8f, 1.3f);
    MoveAnchoredYTo(*_bob, lift, seconds)
        .SetEase(Ease::InOutSine)
        .SetLoops(-1, Loop::Yoyo)
        .KillWith(_life.Token())
        .GoTo(RandomExtensions::GetRandom(0.f, 2.f) * seconds);
}

void DuckActor::Turn(bool isLeft) { _bob->SetLocalScale({isLeft ? -1.f : 1.f, 1, 1}); }

void DuckActor::Close() {
    _life.Cancel();
    SetInteractable(false);
    _target->SetActive(false);
    Get<Image>()->SetEnabled(false); // a tap reaches the duck behind it
}

Task<> DuckActor::PlayShow(double delay, CancellationToken token) {
    const auto inWater = CancellationSource::Linked({_life.Token(), token});
    _animation->Sample(_showClip, 0);
    if (!co_await WasCancelled(Pause(delay, inWater.Token())))
        co_await WasCancelled(_animation->PlayToEnd(_showClip, inWater.Token()));
}

}
