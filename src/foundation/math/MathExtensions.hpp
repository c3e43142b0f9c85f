#pragma once

#include <cstdint>

namespace Foundation {

struct MathExtensions {
    // Moves a value from one range to the same place in another; nothing is clamped, despite the name.
    static constexpr float GetClampedValueFromZeroToOne(float originalValue, float minOriginalRange,
                                                        float maxOriginalRange, float minNewRange,
                                                        float maxNewRange) {
        return (originalValue - minOriginalRange) * (maxNewRange - minNewRange) /
                   (maxOriginalRange - minOriginalRange) +
               minNewRange;
    }
    static constexpr float InverseLerpUnclamped(float a, float b, float value) {
        return a == b ? 0 : (value - a) / (b - a);
    }
    static constexpr double Normalize(double val, double valmin, double valmax, double min, double max) {
        return (val - valmin) / (valmax - valmin) * (max - min) + min;
    }
    // Halves go to the even thousand.
    static std::int64_t RoundToNearestThousand(double number);
    // 12345 becomes 12000; halves go away from zero.
    static std::int64_t RoundLongToTwoSignificantDigits(std::int64_t number);
    // The nearest whole number, halves to the even one.
    static double RoundToEven(double number);
};

}
