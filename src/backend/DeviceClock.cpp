#include "backend/DeviceClock.hpp"

#include <ctime>

namespace BackEnd {

using namespace engine;

namespace {

std::tm LocalTime() {
    const std::time_t now = std::time(nullptr);
    std::tm local{};
    tzset(); // the player may have flown since the program began
    localtime_r(&now, &local);
    return local;
}

}

DateTime DeviceClock::Now() const {
    const std::tm local = LocalTime();
    return DateTime(local.tm_year + 1900, local.tm_mon + 1, local.tm_mday, local.tm_hour, local.tm_min,
                    std::min(local.tm_sec, 59));
}

TimeSpan DeviceClock::Offset() const { return std::chrono::seconds(LocalTime().tm_gmtoff); }

TimeSpan DeviceClock::OffsetAt(DateTime date) {
    const auto hours = std::chrono::floor<std::chrono::hours>(date - date.Date());
    std::tm local{.tm_hour = int(hours.count()),
                  .tm_mday = date.Day(),
                  .tm_mon = date.Month() - 1,
                  .tm_year = date.Year() - 1900,
                  .tm_isdst = -1};
    std::mktime(&local);
    return std::chrono::seconds(local.tm_gmtoff);
}

}
