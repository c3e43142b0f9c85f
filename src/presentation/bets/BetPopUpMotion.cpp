/*
 * Moves the popup by two independent means, the scale of its root and the alpha of its collected
 * parts. Each new motion first stops the one it would otherwise fight with.
 */
#include "presentation/bets/BetPopUpMotion.hpp"

#include "engine/animation/Motions.hpp"
#include "engine/tasks/Pace.hpp"

namespace Presentation {

using namespace engine;

Task<> BetPopUpMotion::Show() {
    SetAlpha(0);
    ScaleTo(*_root, 1, 0.2).SetFrom({}).SetEase(Ease::OutBack);
    co_await Fade(0, 1, 0.1);
}

void BetPopUpMotion::UpdatePump() {
    _fade.Kill();
    SetAlpha(1);
    Tweens::KillOf(*_root);
    // The yoyo returns to where it began. Started at a scale of 0.6 in the middle of Show, it
    // would leave the popup at 0.6.
    _root->SetLocalScale(Vector3::One());
    ScaleTo(*_root, 1.1f, 0.1).SetLoops(2, Loop::Yoyo);
}

Task<> BetPopUpMotion::Hide() {
    Tweens::KillOf(*_root);
    ScaleTo(*_root, 0, 0.18).SetEase(Ease::InBack);
    co_await Pause(0.2, DestroyToken());
    co_await Fade(1, 0, 0.13);
}

Tween BetPopUpMotion::Fade(float from, float to, double seconds) {
    _fade.Kill();
    return _fade = Change<float>([from] { return from; }, [this](const float& share) { SetAlpha(share); }, to,
                                 seconds)
                       .LinkTo(Holder());
}

void BetPopUpMotion::SetAlpha(float share) {
    const auto set = [share](const auto& parts) {
        // A part made with alpha 0.5 gets 0.25 at a share of 0.5, so translucent parts keep their
        // proportion.
        for (const auto& [part, alpha] : parts)
            if (part)
                part->SetAlpha(alpha * share);
    };
    set(_collector->RendererCollector().SpriteRenderers);
    set(_collector->RendererCollector().Texts);
}

}
