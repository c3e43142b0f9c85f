#include "features/rateus/RateUsAnimationMonoComponent.hpp"

#include "engine/tasks/Pace.hpp"
#include "engine/ui/Fades.hpp"

namespace Features::RateUs {

using namespace engine;

CancellationToken RateUsAnimationMonoComponent::NewToken() {
    _cts.Cancel();
    _cts = {};
    return _cts.Token();
}

Task<> RateUsAnimationMonoComponent::PlayStarsAnimationLoop() {
    const CancellationToken token = NewToken();
    while (!Pace::Current().IsInstant())
        co_await PlayStarsAnimation(token);
}

Task<> RateUsAnimationMonoComponent::PlayStarsAnimation(CancellationToken token) {
    for (const auto& star : _stars)
        star->SetAlpha(0);
    for (const auto& star : _stars)
        co_await FadeTo(*star, 1, _appearDuration)
            .SetEase(Ease::OutSine)
            .SetId("Rate us fade stars")
            .Wait(token);
    co_await Pump(token);
    co_await Pause(_cycleRestartDelay, token);
    for (const auto& star : _stars)
        FadeTo(*star, 0, 0.1).SetId("Rate us fade out animation");
    co_await Pause(0.1, token);
}

Task<> RateUsAnimationMonoComponent::PlayPumpStarsAnimation(int starsCount) {
    const CancellationToken token = NewToken();
    co_await Pause(0.1, token);
    for (int index = 0; index < std::ssize(_stars); ++index) {
        Tweens::KillOf(*_stars[std::size_t(index)]);
        _stars[std::size_t(index)]->SetAlpha(index < starsCount ? 1 : 0);
    }
    co_await Pump(token);
}

Task<> RateUsAnimationMonoComponent::Pump(CancellationToken token) {
    Sequence pump;
    for (const auto& star : _stars)
        pump.Insert(0, ScaleTo(star->GetTransform(), 1.05f, _appearDuration).SetEase(Ease::OutQuad))
            .Insert(_appearDuration, ScaleTo(star->GetTransform(), 1, _appearDuration));
    pump.SetId("Pump sequence").LinkTo(Holder());
    return pump.Wait(std::move(token));
}

}
