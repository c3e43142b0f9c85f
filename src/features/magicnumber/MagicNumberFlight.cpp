#include "features/magicnumber/MagicNumberFlight.hpp"

#include "engine/tasks/Together.hpp"
#include "engine/ui/Fades.hpp"

#include <algorithm>

namespace Features::MagicNumber {

using namespace engine;

namespace {

constexpr double fadeSeconds = 0.025, jumpSeconds = 0.21;

// Also while the game plays by itself: testers see by the numbers what it scores.
template <class AnyTween>
AnyTween Shown(AnyTween tween) {
    tween.State()->IsInstant = false;
    return tween;
}

}

int MagicNumberFlight::CountOf(int numbersCount) const {
    return std::clamp(numbersCount, 1, std::max(1, int(_extraNumbers.size())));
}

Task<> MagicNumberFlight::Play(int magicNumber, int numbersCount, Vector3 target, Landings landings,
                               CancellationToken token) {
    const int count = CountOf(numbersCount);
    for (const auto& number : _extraNumbers)
        number->SetText(std::to_string(magicNumber));
    _mainNumber->SetText(std::to_string(magicNumber));
    Rise(0.1 * count + 0.505);
    PumpMainNumber();
    if (_startParticle)
        _startParticle->Play();
    for (int index = 1; index < count; ++index) {
        const double start = 0.2 + 0.1 * index;
        Fly(*_extraNumbers[std::size_t(index)], start, start, target, landings.Extra);
    }
    const Sequence flight = Shown(Fly(*_mainNumber, 0, 0.1 * count + 0.32, target, landings.Main));
    const Ref<SceneObject> self = Holder();
    co_await WasCancelled(flight.Wait(token));
    if (self)
        self->Destroy();
    token.ThrowIfCancelled();
}

void MagicNumberFlight::Rise(double seconds) {
    RectTransform& rect = *Holder().Rect();
    Shown(MoveAnchoredYTo(rect, rect.AnchoredPosition().y + 40, seconds));
}

void MagicNumberFlight::PumpMainNumber() {
    struct Step {
        double Seconds;
        float X, Y;
        Ease Easing;
    };
    constexpr Step steps[]{{0.1, 0.7f, 1.3f, Ease::OutSine},
                           {0.12, 1.2f, 0.8f, Ease::InOutSine},
                           {0.12, 0.9f, 1.1f, Ease::InOutSine},
                           {0.1, 1.04f, 0.97f, Ease::InOutSine},
                           {0.08, 1, 1, Ease::InOutSine}};
    Sequence pump;
    for (const Step& step : steps)
        pump.Append(
            ScaleTo(_mainNumber->GetTransform(), {step.X, step.Y, 1}, step.Seconds).SetEase(step.Easing));
    Shown(pump);
}

Sequence MagicNumberFlight::Fly(Text& number, double appears, double jumps, Vector3 target,
                                std::function<void()> landed) {
    Sequence flight;
    flight.Insert(appears, FadeTo(number, 1, fadeSeconds))
        .Insert(jumps, JumpTo(number.GetTransform(), target, 100, 1, jumpSeconds))
        .Insert(jumps + jumpSeconds - fadeSeconds, FadeTo(number, 0, fadeSeconds))
        .InsertCallback(jumps + jumpSeconds, std::move(landed))
        .LinkTo(Holder());
    return Shown(flight);
}

}
