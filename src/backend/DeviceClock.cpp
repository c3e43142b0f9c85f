#include "backend/DeviceClock.hpp"

#include <ctime>

namespace BackEnd {

using namespace engine;

DateTime DeviceClock::Now() const {
    const std::time_t now = std::time(nullptr);
    std::tm local{};
    localtime_r(&now, &local);
    return DateTime(local.tm_year + 1900, local.tm_mon + 1, local.tm_mday, local.tm_hour, local.tm_min,
                    std::min(local.tm_sec, 59));
}

}
