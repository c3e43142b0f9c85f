#pragma once

#include "engine/time/DateTime.hpp"

#include <string>

namespace Foundation {

// A duration in its two largest units: "2d 14h", "12m 45s".
std::string DurationText(engine::TimeSpan time);

}
