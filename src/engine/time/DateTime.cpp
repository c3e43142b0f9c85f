#include "engine/time/DateTime.hpp"

#include <fmt/format.h>

#include <charconv>

namespace engine {

using namespace std::chrono;

namespace {

constexpr sys_days yearOne = year{1} / January / 1;

std::optional<int> Number(std::string_view text) {
    int value = 0;
    const auto [end, error] = std::from_chars(text.data(), text.data() + text.size(), value);
    return error == std::errc() && end == text.data() + text.size() && text[0] != '-' ? std::optional(value)
                                                                                      : std::nullopt;
}

}

DateTime::DateTime(int year, int month, int day, int hour, int minute, int second)
    : _sinceYearOne(sys_days(std::chrono::year{year} / month / day) - yearOne + hours(hour) +
                    minutes(minute) + seconds(second)) {}

DateTime DateTime::FromUnixSeconds(double unixSeconds) {
    return DateTime(sys_days{} - yearOne + duration_cast<TimeSpan>(duration<double>(unixSeconds)));
}

double DateTime::UnixSeconds() const { return TotalSeconds(_sinceYearOne - (sys_days{} - yearOne)); }

std::optional<DateTime> DateTime::Parse(std::string_view text) {
    constexpr std::string_view form = "0000-00-00 00:00:00";
    if (text.size() != form.size())
        return std::nullopt;
    for (std::size_t index = 0; index < form.size(); ++index)
        if (form[index] != '0' && form[index] != text[index])
            return std::nullopt;
    const auto part = [&](std::size_t begin, std::size_t size) { return Number(text.substr(begin, size)); };
    const auto y = part(0, 4), m = part(5, 2), d = part(8, 2), h = part(11, 2), min = part(14, 2),
               s = part(17, 2);
    if (!y || !m || !d || !h || !min || !s || *y < 1 || *h > 23 || *min > 59 || *s > 59 ||
        !(year{*y} / *m / *d).ok())
        return std::nullopt;
    return DateTime(*y, *m, *d, *h, *min, *s);
}

year_month_day DateTime::Calendar() const { return year_month_day(yearOne + floor<days>(_sinceYearOne)); }

DateTime DateTime::Date() const { return DateTime(floor<days>(_sinceYearOne)); }

std::string DateTime::Text() const {
    const hh_mm_ss time(floor<seconds>(_sinceYearOne) - floor<days>(_sinceYearOne));
    return fmt::format("{:04}-{:02}-{:02} {:02}:{:02}:{:02}", Year(), Month(), Day(), time.hours().count(),
                       time.minutes().count(), time.seconds().count());
}

}
