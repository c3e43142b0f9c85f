#pragma once

#include "engine/reflection/Describe.hpp"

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

}
