#include "foundation/text/TextToLettersConverter.hpp"

#include <algorithm>
#include <array>
#include <fmt/format.h>

namespace Foundation {

namespace {

__extension__ using Wide = __int128;

// The nearest whole multiple, a half going to the even one.
Wide DividedToEven(Wide value, Wide divisor) {
    const Wide quotient = value / divisor, rest = value % divisor;
    const Wide twice = (rest < 0 ? -rest : rest) * 2;
    const bool isAway = twice > divisor || (twice == divisor && quotient % 2 != 0);
    return isAway ? quotient + (value < 0 ? -1 : 1) : quotient;
}

Wide PowerOfTen(int exponent) {
    Wide power = 1;
    for (; exponent > 0; --exponent)
        power *= 10;
    return power;
}

// A number that counts parts of the given size, with its trailing zeros left out.
std::string DecimalText(Wide value, int decimals) {
    std::string text = fmt::to_string(value < 0 ? -value : value);
    if (decimals > 0) {
        if (int(text.size()) <= decimals)
            text.insert(0, std::size_t(decimals) + 1 - text.size(), '0');
        text.insert(text.size() - std::size_t(decimals), ".");
        text.erase(text.find_last_not_of('0') + 1);
        if (text.ends_with('.'))
            text.pop_back();
    }
    return value < 0 ? "-" + text : text;
}

int ThousandsIn(std::int64_t value) {
    int thousands = 0;
    while (thousands < 4 && value >= PowerOfTen(3 * (thousands + 1)))
        ++thousands;
    return thousands;
}

// What the last shown digit counts.
std::int64_t ShownStep(std::int64_t value) {
    const int thousands = ThousandsIn(value);
    return thousands > 0 ? std::int64_t(PowerOfTen(3 * thousands - 2)) : 1;
}

}

std::string TextToLettersConverter::FormatValue(std::int64_t value, int countDigit) {
    static constexpr std::array<const char*, 5> suffixes{"", "K", "M", "B", "T"};
    const int thousands = ThousandsIn(value);
    const int decimals = std::min(countDigit, 2);
    // First to the wanted digits, then to the two that are ever shown, as two separate steps.
    const Wide unit = PowerOfTen(3 * thousands);
    const Wide cut = DividedToEven(Wide(value) * PowerOfTen(countDigit), unit);
    const Wide shown = countDigit > 2 ? DividedToEven(cut, PowerOfTen(countDigit - 2)) : cut;
    return DecimalText(shown, decimals) + suffixes[std::size_t(thousands)];
}

std::string TextToLettersConverter::FormatProgress(std::int64_t progress, std::int64_t goal) {
    const std::int64_t step = ShownStep(progress), goalStep = ShownStep(goal);
    const std::string end = FormatValue((goal + goalStep - 1) / goalStep * goalStep);
    return (progress < goal ? FormatValue(progress / step * step) : end) + "/" + end;
}

std::string TextToLettersConverter::FormatWithSpace(std::int64_t number) {
    std::string text = std::to_string(number);
    const int first = number < 0 ? 1 : 0;
    for (int place = int(text.size()) - 3; place > first; place -= 3)
        text.insert(std::size_t(place), " ");
    return text;
}

}
