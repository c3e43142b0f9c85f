#include "ui/extensions/TweenExtensions.hpp"

#include "engine/animation/Motions.hpp"

namespace Ui {

using namespace engine;

namespace {

// Kills the tween with the token. The callback that waits for it goes when the tween ends.
void EndWith(const CancellationToken& token, Tween tween) {
    if (!token.CanBeCancelled())
        return;
    const auto callback = std::make_shared<CancellationCallback>(token, [tween]() mutable { tween.Kill(); });
    tween.OnKill([callback] { *callback = {}; });
}

Tween Shake(Transform& transform, const char* id, Vector3 strength, float duration, int vibrato) {
    return ShakePosition(transform, duration, strength, vibrato)
        .SetId(id)
        .OnKill([rest = transform.Position(), place = Ref<Transform>(transform)] {
            if (place)
                place->SetPosition(rest);
        });
}

}

Sequence TweenExtensions::DoPump(Transform& transform, float maximumSize, float duration,
                                 CancellationToken token) {
    Sequence pump;
    pump.Append(ScaleTo(transform, maximumSize, duration * 0.5))
        .Append(ScaleTo(transform, transform.LocalScale(), duration * 0.5))
        .SetId("DoPump " + transform.Holder().Name())
        .LinkTo(transform.Holder());
    EndWith(token, pump);
    return pump;
}

void TweenExtensions::DoPumpWithReset(Transform& transform, float maximumSize, float duration,
                                      CancellationToken token) {
    Tweens::KillOf(transform, Killing::Complete);
    Tween pump = ScaleTo(transform, maximumSize, duration * 0.5)
                     .SetLoops(2, Loop::Yoyo)
                     .SetId("DoPumpWithReset " + transform.Holder().Name());
    EndWith(token, pump);
}

void TweenExtensions::DoCustomJump(Transform& transform, Vector3 position) {
    Sequence jump;
    jump.Append(JumpTo(transform, position, 3, 1, 0.5))
        .Join(ScaleTo(transform, 0.5f, 0.5))
        .SetId("DoCustomJump " + transform.Holder().Name())
        .LinkTo(transform.Holder());
}

Tween TweenExtensions::DoShake(Transform& transform, CancellationToken token, float duration, float strength,
                               int vibrato) {
    Tween shake = Shake(transform, "DoShake", {strength, strength, 0}, duration, vibrato);
    EndWith(token, shake);
    return shake;
}

Tween TweenExtensions::DoShakeX(Transform& transform, float duration, float strength, int vibrato) {
    return Shake(transform, "DoShakeX", {strength, 0, 0}, duration, vibrato);
}

}
