/*
 * Computes the eased share of a change. Each family is written once, in the form that ends slowly;
 * Eased finds family and form from the enum's order and mirrors or halves the time for the other
 * forms. Linear and Flash stand outside the families and are answered first.
 */
#include "engine/animation/Ease.hpp"

#include <algorithm>
#include <cmath>
#include <numbers>
#include <tuple>

namespace engine {

namespace {

constexpr float pi = std::numbers::pi_v<float>;

// Four parabolas that meet at 1: at t = 1 / 2.75 the first gives 1 and the second 0.25 + 0.75. The
// last one reaches 1 again at t = 1.
float Bounce(float t) {
    constexpr float height = 7.5625f, width = 2.75f;
    for (const auto [end, middle, floor] :
         {std::tuple{1.0f, 0.0f, 0.0f}, std::tuple{2.0f, 1.5f, 0.75f}, std::tuple{2.5f, 2.25f, 0.9375f}})
        if (t < end / width)
            return height * (t - middle / width) * (t - middle / width) + floor;
    return height * (t - 2.625f / width) * (t - 2.625f / width) + 0.984375f;
}

float Elastic(float t, float amplitude, float period) {
    // The wave has not quite died down at 1, so the ends are set exactly.
    if (t <= 0 || t >= 1)
        return std::clamp(t, 0.0f, 1.0f);
    const float swing = period > 0 ? period : 0.3f;
    // Below 1 the arcsine would have no value.
    const float height = std::max(amplitude, 1.0f);
    // Moves the wave so that it begins at 0: at t = 0 the sine is -1 / height.
    const float shift = swing / (2 * pi) * std::asin(1 / height);
    return height * std::pow(2.0f, -10 * t) * std::sin((t - shift) * 2 * pi / swing) + 1;
}

// All families by the form that ends slowly: the other two are this one mirrored.
float Out(Ease family, float t, float amount, float period) {
    const float left = 1 - t;
    switch (family) {
    case Ease::InSine:
        return std::sin(t * pi / 2);
    case Ease::InQuad:
        return 1 - left * left;
    case Ease::InCubic:
        return 1 - left * left * left;
    case Ease::InQuart:
        return 1 - left * left * left * left;
    case Ease::InQuint:
        return 1 - left * left * left * left * left;
    case Ease::InExpo:
        // The power still leaves about 0.001 at the end, which would be missed.
        return t >= 1 ? 1 : 1 - std::pow(2.0f, -10 * t);
    case Ease::InCirc:
        return std::sqrt(1 - left * left);
    case Ease::InElastic:
        return Elastic(t, amount, period);
    case Ease::InBack: {
        const float overshoot = amount > 0 ? amount : 1.70158f;
        return 1 + (-left) * (-left) * ((overshoot + 1) * -left + overshoot);
    }
    default:
        return Bounce(t);
    }
}

}

float Eased(Ease ease, float t, float amount, float period) {
    if (ease == Ease::Linear)
        return t;
    if (ease == Ease::Flash) { // to the end and back, again and again; an odd number ends at the end
        const int flashes = amount > 0 ? int(amount) : 1;
        const float place = t * float(flashes);
        // Without the limit, t = 1 would begin a further flash. Three flashes end with index 2 and
        // share 1, so at 1; two end with index 1, so at 0.
        const int index = std::min(int(place), flashes - 1);
        const float share = place - float(index);
        return index % 2 == 0 ? share : 1 - share;
    }
    // Rests on the enum's order: from InSine on, each family stands as In, Out, InOut. OutQuad is
    // 5, so its form is (5 - 1) % 3 = 1 and its family 4, InQuad.
    const int form = (int(ease) - int(Ease::InSine)) % 3;
    const auto family = Ease(int(ease) - form); // by its first form
    switch (form) {
    case 0:
        return 1 - Out(family, 1 - t, amount, period);
    case 1:
        return Out(family, t, amount, period);
    default:
        // Each half runs through the whole family at double speed and half height: InOutQuad at
        // 0.25 is (1 - 0.75) / 2 = 0.125.
        return t < 0.5f ? (1 - Out(family, 1 - 2 * t, amount, period)) / 2
                        : (1 + Out(family, 2 * t - 1, amount, period)) / 2;
    }
}

}
