#pragma once

#include "engine/time/DateTime.hpp"

namespace engine {

// How far ahead of UTC the time is that a text such as "2026-12-23T18:30:00+02:00" tells; none when it
// doesn't say.
std::optional<TimeSpan> ReadZoneOffset(std::string_view text);

}
