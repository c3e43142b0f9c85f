#include "presentation/flights/FlightPath.hpp"

#include "engine/animation/Ease.hpp"

#include <algorithm>
#include <cmath>

namespace Presentation {

using namespace engine;

namespace {

// Icons that turn by it fill a round place evenly, as the seeds of a sunflower do.
constexpr float goldenAngle = 2.39996f;
constexpr float anticipation = 0.9f;

Vector2 OnCurve(Vector2 begin, Vector2 middle, Vector2 end, float share) {
    return Mix(Mix(begin, middle, share), Mix(middle, end, share), share);
}

}

float FlightPath::LandingTime() const {
    return _settings->PopSeconds + _settings->HoverSeconds + _settings->FlySeconds +
           _index * _settings->FlyInterval;
}

Vector2 FlightPath::BurstOffset() const {
    const float angle = (_index + 1) * goldenAngle, distance = std::sqrt((_index + 0.5f) / _count);
    return Scaled({std::cos(angle) * distance, std::sin(angle) * distance}, _settings->Spread);
}

FlightPath::Moment FlightPath::At(float time, Vector2 from, Vector2 to) const {
    const float popped = std::clamp((time - PopTime()) / _settings->PopSeconds, 0.0f, 1.0f);
    const float flown = 1 - (LandingTime() - time) / _settings->FlySeconds;
    if (popped == 0 || flown >= 1)
        return {flown >= 1 ? to : from};
    const Vector2 offset = BurstOffset();
    const Vector2 burst = from + offset * Eased(Ease::OutCubic, popped);
    if (flown <= 0)
        return {burst, Eased(Ease::OutBack, popped, 2.6f)};
    const Vector2 way = to - burst;
    const float side = offset.x * way.y < offset.y * way.x ? 1.0f : -1.0f; // bends to the side where it is
    const Vector2 middle = Mix(burst, to, 0.5f) + Vector2(-way.y, way.x) * (_settings->Bow * side);
    return {OnCurve(burst, middle, to, Eased(Ease::InBack, flown, anticipation)),
            Mix(1, _settings->LastSize, flown * flown), true};
}

}
