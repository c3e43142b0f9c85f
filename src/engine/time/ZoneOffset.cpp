#include "engine/time/ZoneOffset.hpp"

#include <cstdio>

namespace engine {

std::optional<TimeSpan> ReadZoneOffset(std::string_view text) {
    const std::size_t zone = text.find_first_of("+-Z", text.find(':'));
    if (zone == std::string_view::npos)
        return std::nullopt;
    int hours = 0, minutes = 0;
    std::sscanf(std::string(text.substr(zone + 1)).c_str(), "%2d:%2d", &hours, &minutes);
    const TimeSpan offset = std::chrono::hours(hours) + std::chrono::minutes(minutes);
    return text[zone] == '-' ? -offset : offset;
}

}
