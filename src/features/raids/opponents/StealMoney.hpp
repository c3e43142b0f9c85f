#pragma once

#include "foundation/math/RandomExtensions.hpp"

namespace Features::Raids {

// Draws what a robbery can find: round sums, so that each gate's share is one too.
struct StealMoney {
    static constexpr std::int64_t Step = 8000;

    // Another one than the last time, if there is any. The minimum when no round sum lies between the two.
    static std::int64_t Draw(std::int64_t minimum, std::int64_t maximum, std::int64_t previous) {
        const std::int64_t first = (minimum + Step - 1) / Step, last = maximum / Step;
        if (last < first)
            return minimum;
        const bool isPreviousAmong =
            previous % Step == 0 && previous / Step >= first && previous / Step <= last && first < last;
        if (!isPreviousAmong)
            return Step * Foundation::RandomExtensions::GetRandom(first, last);
        const std::int64_t drawn = Foundation::RandomExtensions::GetRandom(first, last - 1);
        return Step * (drawn + (drawn >= previous / Step ? 1 : 0));
    }
};

}
