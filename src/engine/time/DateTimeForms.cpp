#include "engine/time/DateTime.hpp"

#include <ctime>

namespace engine {

namespace {

constexpr const char* days[]{"%Y-%m-%d", "%Y/%m/%d", "%m/%d/%Y", "%a, %d %b %Y", "%d %b %Y", "%b %d, %Y"};
constexpr const char* times[]{"T%H:%M:%S", " %I:%M:%S %p", " %H:%M:%S", "T%H:%M", " %I:%M %p", " %H:%M", ""};

// Parts of a second and an offset, such as ".5+02:00", "Z" or " GMT".
bool IsEndOfTime(std::string_view rest) {
    constexpr std::string_view beginnings = ".,+-Z GU";
    return rest.empty() || (beginnings.find(rest[0]) != std::string_view::npos &&
                            rest.find_first_not_of("0123456789.,:+-ZGMTUC ") == std::string_view::npos);
}

std::optional<DateTime> ReadAs(const std::string& text, const std::string& form, bool hasTime) {
    std::tm time{};
    const char* rest = strptime(text.c_str(), form.c_str(), &time);
    if (!rest || (hasTime ? !IsEndOfTime(rest) : *rest != '\0'))
        return std::nullopt;
    const std::chrono::year year(time.tm_year + 1900);
    if (int(year) < 1 || !(year / (time.tm_mon + 1) / time.tm_mday).ok())
        return std::nullopt;
    return DateTime(int(year), time.tm_mon + 1, time.tm_mday, time.tm_hour, time.tm_min,
                    std::min(time.tm_sec, 59));
}

}

std::optional<DateTime> DateTime::Read(std::string_view text) {
    if (const auto date = Parse(text))
        return date;
    const std::string ownText(text);
    for (const std::string day : days)
        for (const std::string time : times)
            if (const auto date = ReadAs(ownText, day + time, !time.empty()))
                return date;
    return std::nullopt;
}

}
