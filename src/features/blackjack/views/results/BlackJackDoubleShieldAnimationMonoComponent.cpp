/*
 * Moves the won shields in two phases: first they float up, then they fly one after another to
 * their targets. The extra shields leave first and the main shield last, each on an arc built by
 * the same helper. Landings are reported through the Landing passed in, whose callbacks and
 * completion sources let the caller time its own effects. At the end the main shield is put back
 * at rest and the component's object is hidden.
 */
#include "features/blackjack/views/results/BlackJackDoubleShieldAnimationMonoComponent.hpp"

#include "engine/tasks/Pace.hpp"
#include "engine/ui/Fades.hpp"

#include <algorithm>

namespace Features::BlackJack {

using namespace engine;

namespace {

// Seconds between the starts of two shields.
constexpr double delayBetweenShields = 0.1;

// In an arc, shrinking to the size of the places above the table.
Sequence FlyTo(Transform& shield, Vector3 target, double delay, double duration, float scale) {
    // Sideways motion is fast at first and slows down while the rise is even; this difference
    // bends the path into an arc.
    const auto across = ChangeOf<float, Transform>(
                            shield, [](const Transform& at) { return at.Position().x; },
                            [](Transform& at, const float& x) {
                                // Writes x only and reads the rest back, so that the y tween
                                // running at the same time isn't overwritten.
                                at.SetPosition({x, at.Position().y, at.Position().z});
                            },
                            target.x, duration)
                            .SetEase(Ease::OutSine);
    const auto up = ChangeOf<float, Transform>(
                        shield, [](const Transform& at) { return at.Position().y; },
                        [](Transform& at, const float& y) {
                            at.SetPosition({at.Position().x, y, at.Position().z});
                        },
                        target.y, duration)
                        .SetEase(Ease::Linear);
    Sequence flight;
    // Everything after the delay runs together, so the flight lasts delay + duration.
    flight.AppendInterval(delay).Append(across).Join(up).Join(
        ScaleTo(shield, scale, duration).SetEase(Ease::Linear));
    return flight;
}

}

Task<> BlackJackDoubleShieldAnimationMonoComponent::PlayFloatingShieldsAnimation(CancellationToken token) {
    // Both roots return to their start, since an earlier run leaves them raised.
    _mainFloatingRoot->SetLocalPosition({});
    _textFloatingRoot->SetLocalPosition({});
    co_await Pause(0.2, token);
    Sequence rise;
    rise.Insert(0, MoveLocalYTo(*_mainFloatingRoot, 1, 1.5).SetEase(Ease::Linear))
        .Insert(0, MoveLocalYTo(*_textFloatingRoot, 0.8f, 1.5).SetEase(Ease::Linear))
        .SetId("BlackJackDoubleShieldAnimationMonoComponent_0")
        .LinkTo(Holder());
    co_await rise.Wait(token);
}

Task<> BlackJackDoubleShieldAnimationMonoComponent::PrepareAndPlayFlyingShieldsAnimation(
    std::int64_t numbersCount, IShieldTargets& shields, CancellationToken token, Landing landing) {
    // Must come before any target point is asked for below.
    shields.SetCurrentShieldTargets();
    const auto most = std::int64_t(_additiveShieldSpriteRenderers.size());
    // At least one shield flies, and no more than the list holds, so the list can't be empty. With
    // 3 won and a list of 5, effectsCount is 3: two extra shields and the main one.
    const int effectsCount = int(std::clamp<std::int64_t>(numbersCount, 1, most));
    PlayAdditiveShieldsFly(shields, token, effectsCount, landing);
    // The main shield leaves after all the others. For an effectsCount of 3 they start at 0.1 and
    // 0.2 and land at 0.34 and 0.44; it starts at 0.325 and lands at about 0.54.
    return PlayMainShieldFly(shields.GetCurrentShieldTargetPoint(), std::move(token),
                             effectsCount * delayBetweenShields + 0.025, std::move(landing));
}

void BlackJackDoubleShieldAnimationMonoComponent::PlayAdditiveShieldsFly(IShieldTargets& shields,
                                                                         const CancellationToken& token,
                                                                         int effectsCount,
                                                                         const Landing& landing) {
    // Starts at 1 because the main shield takes the first place; with an effectsCount of 1 the
    // loop does nothing.
    for (int index = 1; index < effectsCount; ++index) {
        const Ref<SpriteRenderer> shield = _additiveShieldSpriteRenderers[std::size_t(index)];
        // The last flight left this shield shrunk at its target, so place and scale are reset.
        shield->GetTransform().SetLocalPosition({});
        shield->GetTransform().SetLocalScale(Vector3::One());
        const double delay = index * delayBetweenShields;
        const Vector3 target = shields.GetCurrentShieldTargetPoint();
        Sequence flight = FlyTo(shield->GetTransform(), target, delay, 0.24, 0.4f);
        // The shield is switched on only when its own delay is over, so it doesn't show while
        // waiting.
        flight
            .InsertCallback(delay,
                            [shield] {
                                shield->SetColor(Color::White());
                                shield->Holder().SetActive(true);
                            })
            .OnComplete([shield, target, landing] {
                // Each landing completes FirstPump, so a waiter goes on at the earliest arrival.
                landing.FirstPump.Complete();
                landing.PumpIcons(target, false);
                shield->Holder().SetActive(false);
            })
            .SetId("BlackJackDoubleShieldAnimationMonoComponent_2 : " + std::to_string(index))
            .LinkTo(shield->Holder());
        // Not awaited: the flights overlap, and this method returns before any of them lands.
        flight.Wait(token);
    }
}

Task<> BlackJackDoubleShieldAnimationMonoComponent::PlayMainShieldFly(Vector3 target, CancellationToken token,
                                                                      double finalDelay, Landing landing) {
    // Kept in local space, to be restored after the flight.
    const Vector3 rest = _mainShieldTransform->LocalPosition(),
                  restScale = _mainShieldTransform->LocalScale();
    Sequence flight = FlyTo(*_mainShieldTransform, target, finalDelay, 0.216, 0.55f);
    // The number begins to fade shortly before the shield leaves: with a finalDelay of 0.325 the
    // fade starts at 0.286.
    flight.Insert(0, FadeTo(*_countText, 0, 0.12).SetDelay(finalDelay * 0.88))
        .SetId("BlackJackDoubleShieldAnimationMonoComponent_1")
        .LinkTo(Holder());
    co_await flight.Wait(token);
    // When a single shield flies, no extra one has completed FirstPump, so it's done here too.
    landing.FirstPump.Complete();
    landing.FinalPump.Complete();
    landing.PumpIcons(target, true);
    // Without this the next showing would start from the target, at the shrunken scale.
    _mainShieldTransform->SetLocalPosition(rest);
    _mainShieldTransform->SetLocalScale(restScale);
    Holder().SetActive(false);
}

}
