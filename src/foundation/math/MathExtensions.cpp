#include "foundation/math/MathExtensions.hpp"

#include <cmath>

namespace Foundation {

double MathExtensions::RoundToEven(double number) {
    return std::nearbyint(number); // the machine's usual mode, which nothing here changes
}

std::int64_t MathExtensions::RoundToNearestThousand(double number) {
    return std::int64_t(RoundToEven(number / 1000)) * 1000;
}

std::int64_t MathExtensions::RoundLongToTwoSignificantDigits(std::int64_t number) {
    const std::uint64_t magnitude = number < 0 ? -std::uint64_t(number) : std::uint64_t(number);
    std::uint64_t unit = 1;
    while (magnitude / unit >= 100)
        unit *= 10;
    const std::uint64_t rounded = (magnitude / unit + (magnitude % unit * 2 >= unit && unit > 1)) * unit;
    return number < 0 ? -std::int64_t(rounded) : std::int64_t(rounded);
}

}
