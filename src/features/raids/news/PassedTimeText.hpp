/*
 * Turns a span of time into a short text by its largest whole unit, rounded down: 47 hours give
 * "1d ago" and 90 seconds "1m ago". A negative span passes all the comparisons and gives "Now".
 */
#pragma once

#include "engine/time/DateTime.hpp"

#include <string>

namespace Features::Raids {

// "Now", "12m ago", "5h ago", "2d ago".
inline std::string PassedTimeText(engine::TimeSpan passed) {
    using namespace std::chrono;
    if (passed >= days(1))
        return std::to_string(floor<days>(passed).count()) + "d ago";
    if (passed >= hours(1))
        return std::to_string(floor<hours>(passed).count()) + "h ago";
    if (passed > minutes(1))
        return std::to_string(floor<minutes>(passed).count()) + "m ago";
    return "Now";
}

}
