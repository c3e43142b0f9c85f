#pragma once

#include <algorithm>
#include <cmath>
#include <span>

namespace engine {

// Turns everything down while it would be too loud for the loudspeaker, which would cut it off with a
// crackle.
class Limiter {
public:
    void Apply(std::span<float> stereo, int samplesASecond) {
        constexpr float highest = 0.95f, secondsToRecover = 0.15f;
        const float recovery = 1 / (secondsToRecover * float(samplesASecond));
        for (std::size_t index = 0; index + 1 < stereo.size(); index += 2) {
            float &left = stereo[index], &right = stereo[index + 1];
            const float peak = std::max(std::abs(left), std::abs(right));
            _gain = std::min(std::lerp(_gain, 1.0f, recovery), highest / std::max(peak, highest));
            left *= _gain;
            right *= _gain;
        }
    }

private:
    float _gain = 1;
};

}
