#pragma once

#include "engine/reflection/Reflection.hpp"

namespace engine {

// How a change spreads over its time. "In" begins slowly, "Out" ends slowly.
enum class Ease {
    Linear,
    InSine,
    OutSine,
    InOutSine,
    InQuad,
    OutQuad,
    InOutQuad,
    InCubic,
    OutCubic,
    InOutCubic,
    InQuart,
    OutQuart,
    InOutQuart,
    InQuint,
    OutQuint,
    InOutQuint,
    InExpo,
    OutExpo,
    InOutExpo,
    InCirc,
    OutCirc,
    InOutCirc,
    InElastic,
    OutElastic,
    InOutElastic,
    InBack,
    OutBack,
    InOutBack,
    InBounce,
    OutBounce,
    InOutBounce,
    Flash
};
DESCRIBE_LONG_ENUM(Ease, Linear, InSine, OutSine, InOutSine, InQuad, OutQuad, InOutQuad, InCubic, OutCubic,
                   InOutCubic, InQuart, OutQuart, InOutQuart, InQuint, OutQuint, InOutQuint, InExpo, OutExpo,
                   InOutExpo, InCirc, OutCirc, InOutCirc, InElastic, OutElastic, InOutElastic, InBack,
                   OutBack, InOutBack, InBounce, OutBounce, InOutBounce, Flash)

// Used wherever none is named.
constexpr Ease DefaultEase = Ease::OutQuad;

// The share of the change after a share of the time. Back eases take their overshoot, elastic ones their
// amplitude and period, Flash the number of flashes; 0 means the usual value.
float Eased(Ease ease, float share, float amount = 0, float period = 0);

// A curve through keys, drawn as data: shapes counts, flights and scales.
class Curve {
public:
    struct Key {
        float Time = 0;
        float Value = 0;
        // The slopes before and after the key; without them the curve runs smoothly through its neighbours.
        std::optional<float> In, Out;
    };

    Curve() = default;
    explicit Curve(std::vector<Key> keys) : Keys(std::move(keys)) {}
    // From (0, 0) to (1, 1), slow at both ends.
    static Curve Smooth() { return Curve({{0, 0, 0, 0}, {1, 1, 0, 0}}); }
    static Curve Straight() { return Curve({{0, 0, 1, 1}, {1, 1, 1, 1}}); }

    // Before the first and after the last key the value stays.
    float At(float time) const;
    float Duration() const { return Keys.empty() ? 0 : Keys.back().Time; }
    bool IsEmpty() const { return Keys.empty(); }

    std::vector<Key> Keys;

private:
    float SlopeAt(std::size_t key, bool isIn) const;
};
BOOST_DESCRIBE_STRUCT(Curve::Key, (), (Time, Value, In, Out))
BOOST_DESCRIBE_STRUCT(Curve, (), (Keys))

}
