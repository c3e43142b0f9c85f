#include "foundation/text/DurationText.hpp"

#include <algorithm>
#include <fmt/core.h>

namespace Foundation {

std::string DurationText(engine::TimeSpan time) {
    constexpr std::int64_t minute = 60, hour = 60 * minute, day = 24 * hour;
    const auto seconds = std::max<std::int64_t>(std::int64_t(engine::TotalSeconds(time)), 0);
    if (seconds >= day)
        return fmt::format("{}d {}h", seconds / day, seconds % day / hour);
    if (seconds >= hour)
        return fmt::format("{}h {}m", seconds / hour, seconds % hour / minute);
    if (seconds >= minute)
        return fmt::format("{}m {}s", seconds / minute, seconds % minute);
    return fmt::format("{}s", seconds);
}

}
