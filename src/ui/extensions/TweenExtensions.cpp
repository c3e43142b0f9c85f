/*
 * Builds short scale, jump and shake movements for a transform. Both shakes share one helper that
 * puts the object back, while the two pumps return to the old scale in different ways.
 */
#include "ui/extensions/TweenExtensions.hpp"

#include "engine/animation/Motions.hpp"

namespace Ui {

using namespace engine;

namespace {

Tween Shake(Transform& transform, const char* id, Vector3 strength, float duration, int vibrato) {
    return ShakePosition(transform, duration, strength, vibrato)
        .SetId(id)
        .OnKill([rest = transform.Position(), place = Ref<Transform>(transform)] {
            // The object may be gone by the time the tween is killed.
            if (place)
                place->SetPosition(rest);
        });
}

}

Sequence TweenExtensions::DoPump(Transform& transform, float maximumSize, float duration,
                                 CancellationToken token) {
    Sequence pump;
    // The way back aims at the scale read here, before any frame has moved the transform. With
    // scale 1, a maximum of 1.2 and 0.4 seconds, it takes 0.2 to reach 1.2 and 0.2 to return to 1.
    pump.Append(ScaleTo(transform, maximumSize, duration * 0.5))
        .Append(ScaleTo(transform, transform.LocalScale(), duration * 0.5))
        .SetId("DoPump " + transform.Holder().Name())
        .LinkTo(transform.Holder())
        .KillWith(token);
    return pump;
}

void TweenExtensions::DoPumpWithReset(Transform& transform, float maximumSize, float duration,
                                      CancellationToken token) {
    // Completing a running pump, not just stopping it, brings it to its starting scale, from which
    // the new one then sets out.
    Tweens::KillOf(transform, Killing::Complete);
    // Two yoyo loops are one way up and one way back, so each gets half of the duration.
    ScaleTo(transform, maximumSize, duration * 0.5)
        .SetLoops(2, Loop::Yoyo)
        .SetId("DoPumpWithReset " + transform.Holder().Name())
        .KillWith(token);
}

void TweenExtensions::DoCustomJump(Transform& transform, Vector3 position) {
    Sequence jump;
    // The shrinking to 0.5 runs along with the jump, and nothing here scales the object back
    // afterwards.
    jump.Append(JumpTo(transform, position, 3, 1, 0.5))
        .Join(ScaleTo(transform, 0.5f, 0.5))
        .SetId("DoCustomJump " + transform.Holder().Name())
        .LinkTo(transform.Holder());
}

Tween TweenExtensions::DoShake(Transform& transform, CancellationToken token, float duration, float strength,
                               int vibrato) {
    return Shake(transform, "DoShake", {strength, strength, 0}, duration, vibrato).KillWith(token);
}

Tween TweenExtensions::DoShakeX(Transform& transform, float duration, float strength, int vibrato) {
    return Shake(transform, "DoShakeX", {strength, 0, 0}, duration, vibrato);
}

}
